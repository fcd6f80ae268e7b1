/**
 * Wording for picking an artist. unknownArtist is a text of its own for an artist without a known
 * name.
 */
export const SuggestedArtists = {
  title: 'Suggested artist',
  back: 'Go back',
  search: 'Search',
  select: 'Select',
  selectArtist: 'Select {name}',
  unknownArtist: 'Unknown artist',
  loadError: 'Unable to load artists. Please try again.',
  empty: 'No artists found',
} as const;
