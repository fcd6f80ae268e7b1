export const SavedAlbums = {
  title: 'Saved albums',
  empty: 'No saved albums yet',
  search: { placeholder: 'Search' },
  accessibility: { back: 'Go back' },
} as const;
