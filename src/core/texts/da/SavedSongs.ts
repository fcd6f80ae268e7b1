export const SavedSongs = {
  title: 'Gemte sange',
  empty: 'Ingen gemte sange endnu',
  search: { placeholder: 'Søg' },
  accessibility: {
    back: 'Gå tilbage',
    bookmark: 'Gem eller fjern sangen',
    play: 'Afspil sang',
    pause: 'Sæt sang på pause',
  },
};
