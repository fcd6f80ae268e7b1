export const SavedSongs = {} as const;
