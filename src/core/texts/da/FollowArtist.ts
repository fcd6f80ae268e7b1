export const FollowArtist = {};
