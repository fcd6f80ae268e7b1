export const SavedSongs = {
  title: 'Gemte sange',
  empty: 'Ingen gemte sange endnu',
  search: { placeholder: 'Søg' },
  accessibility: {
    back: 'Gå tilbage',
    bookmark: 'Skift bogmærke',
    play: 'Afspil sang',
    pause: 'Sæt sang på pause',
  },
};
