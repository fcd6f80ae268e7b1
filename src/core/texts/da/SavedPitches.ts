/**
 * Supplies Danish texts for a list of saved pitches and its empty state.
 */
export const SavedPitches = {
  title: 'Gemte pitches',
  empty: 'Ingen gemte pitches endnu',
  accessibility: { back: 'Gå tilbage' },
};
