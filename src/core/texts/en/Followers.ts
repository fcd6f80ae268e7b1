export const Followers = {} as const;
