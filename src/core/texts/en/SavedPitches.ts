/**
 * Wording for a list of saved pitches; it has no error text.
 */
export const SavedPitches = {
  title: 'Saved pitches',
  empty: 'No saved pitches yet',
  accessibility: { back: 'Go back' },
} as const;
