/**
 * Supplies English texts for a subscriber list. loadError and invalid read the same but are
 * separate keys, so rewording one leaves the other unchanged.
 */
export const ArtistSubscribers = {
  title: 'Subscribers',
  search: { placeholder: 'Search' },
  empty: 'No subscribers yet.',
  noResults: 'No subscribers match your search.',
  loadError: 'Unable to load subscribers.',
  invalid: 'Unable to load subscribers.',
} as const;
