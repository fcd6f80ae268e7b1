export const Following = {};
