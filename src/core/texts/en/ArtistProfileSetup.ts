export const ArtistProfileSetup = {} as const;
