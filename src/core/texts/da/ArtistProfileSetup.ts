export const ArtistProfileSetup = {};
