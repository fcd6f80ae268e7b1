export const PUBLIC_ARTIST_PROFILE_TABS = [
  'posts',
  'songs',
  'albums',
  'videos',
  'events',
  'competitions',
] as const;

export const OWNER_ARTIST_PROFILE_TABS = [...PUBLIC_ARTIST_PROFILE_TABS, 'library'] as const;

/** A tab that lists what the artist has published. */
export type ContentTab = (typeof PUBLIC_ARTIST_PROFILE_TABS)[number];

export type ArtistProfileTab = (typeof OWNER_ARTIST_PROFILE_TABS)[number];
