export const Genres = {} as const;
