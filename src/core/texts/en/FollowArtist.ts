export const FollowArtist = {} as const;
