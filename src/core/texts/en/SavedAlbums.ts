/**
 * Wording for a searchable list of saved albums, including its empty and error states.
 */
export const SavedAlbums = {
  title: 'Saved albums',
  empty: 'No saved albums yet',
  error: 'Unable to load saved albums.',
  search: { placeholder: 'Search' },
  accessibility: { back: 'Go back' },
} as const;
