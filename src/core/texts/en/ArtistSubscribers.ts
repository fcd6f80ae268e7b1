export const ArtistSubscribers = {} as const;
