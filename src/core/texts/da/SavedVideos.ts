export const SavedVideos = {};
