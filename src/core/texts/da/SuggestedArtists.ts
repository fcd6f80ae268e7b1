export const SuggestedArtists = {
  title: 'Foreslået kunstner',
};
