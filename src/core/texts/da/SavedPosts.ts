export const SavedPosts = {};
