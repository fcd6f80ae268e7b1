/**
 * Holds the Danish marketplace title, worded like the marketplace label in the feed's bottom tabs.
 */
export const Marketplace = {
  title: 'Markedsplads',
};
