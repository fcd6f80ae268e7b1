export const SavedPitches = {
  title: 'Saved pitches',
  empty: 'No saved pitches yet',
  error: 'Unable to load saved pitches.',
  accessibility: { back: 'Go back' },
} as const;
