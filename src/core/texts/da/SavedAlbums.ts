export const SavedAlbums = {
  title: 'Gemte albums',
  empty: 'Ingen gemte albums endnu',
  search: { placeholder: 'Søg' },
  accessibility: { back: 'Gå tilbage' },
};
