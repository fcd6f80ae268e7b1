export const Likes = {} as const;
