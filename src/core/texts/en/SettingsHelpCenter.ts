/**
 * Wording for a search in help articles; the placeholder and the screen reader label differ.
 */
export const SettingsHelpCenter = {
  searchPlaceholder: 'Search help articles...',
  searchAccessibilityLabel: 'Search help center',
  noResults: 'No help articles found.',
} as const;
