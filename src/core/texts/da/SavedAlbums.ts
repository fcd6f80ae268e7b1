export const SavedAlbums = {};
