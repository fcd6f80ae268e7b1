export const Followers = {};
