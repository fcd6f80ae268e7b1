/**
 * Supplies Danish texts for selecting a suggested artist. unknownArtist is wording for an artist
 * without a usable name.
 */
export const SuggestedArtists = {
  title: 'Foreslået kunstner',
  back: 'Gå tilbage',
  search: 'Søg',
  select: 'Vælg',
  selectArtist: 'Vælg {name}',
  unknownArtist: 'Ukendt kunstner',
  loadError: 'Kunstnere kunne ikke indlæses. Prøv igen.',
  empty: 'Ingen kunstnere fundet',
};
