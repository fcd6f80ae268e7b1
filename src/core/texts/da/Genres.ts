export const Genres = {};
