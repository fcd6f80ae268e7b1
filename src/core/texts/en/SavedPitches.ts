export const SavedPitches = {} as const;
