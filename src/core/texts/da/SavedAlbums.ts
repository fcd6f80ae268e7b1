/**
 * Supplies Danish texts for searching and listing saved albums, including the empty and failed
 * states.
 */
export const SavedAlbums = {
  title: 'Gemte albums',
  empty: 'Ingen gemte albums endnu',
  error: 'De gemte albums kunne ikke indlæses.',
  search: { placeholder: 'Søg' },
  accessibility: { back: 'Gå tilbage' },
};
