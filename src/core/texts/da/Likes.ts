export const Likes = {};
