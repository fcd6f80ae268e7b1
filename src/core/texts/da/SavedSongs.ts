/**
 * Supplies Danish texts for saved songs and their controls. The save and unsave labels name the
 * song through {title}, while the play, pause, locked and exclusive labels are the same for all
 * songs.
 */
export const SavedSongs = {
  title: 'Gemte sange',
  empty: 'Ingen gemte sange endnu',
  error: 'De gemte sange kunne ikke indlæses.',
  search: { placeholder: 'Søg' },
  accessibility: {
    back: 'Gå tilbage',
    save: 'Gem sang: {title}',
    unsave: 'Fjern fra gemte: {title}',
    play: 'Afspil sang',
    pause: 'Sæt sang på pause',
    locked: 'Låst sang',
    exclusive: 'Eksklusiv sang',
  },
};
