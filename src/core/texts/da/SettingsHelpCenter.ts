/**
 * Supplies Danish texts for searching the help content and finding no answer.
 */
export const SettingsHelpCenter = {
  searchPlaceholder: 'Søg efter hjælp...',
  searchAccessibilityLabel: 'Søg i hjælp',
  noResults: 'Ingen svar fundet.',
};
