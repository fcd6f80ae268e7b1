export const SavedVideos = {} as const;
