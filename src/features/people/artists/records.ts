export interface TrendingArtist {
  /** The artist's profile id. */
  id: string;
  userId: string;
  username: string;
  fullName: string;
  profilePictureUrl: string | null;
  isTrending: boolean;
}

export const ARTIST_QUERY_KEYS = {
  trending: ['artists', 'trending'] as const,
};
