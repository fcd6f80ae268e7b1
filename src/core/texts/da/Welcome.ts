export const Welcome = {};
