export const ArtistSubscribers = {};
