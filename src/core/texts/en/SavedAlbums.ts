export const SavedAlbums = {} as const;
