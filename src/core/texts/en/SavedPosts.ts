export const SavedPosts = {} as const;
