export const SavedPitches = {};
