export const SavedPitches = {
  title: 'Gemte pitches',
  empty: 'Ingen gemte pitches endnu',
  error: 'De gemte pitches kunne ikke indlæses.',
  accessibility: { back: 'Gå tilbage' },
};
