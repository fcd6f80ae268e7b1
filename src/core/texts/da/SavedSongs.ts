export const SavedSongs = {};
