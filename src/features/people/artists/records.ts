import type { ImageSource } from '#/core/images/imageSource';

/** An artist as the lists give it. */
export interface ArtistSummary {
  /** The artist's profile id: what follows, and opens the profile. */
  id: string;
  username: string;
  fullName: string;
  /** Only told of the viewer's own profiles. */
  email: string | null;
  profilePicture: string | null;
}

export interface ArtistFollower {
  /** The follower's profile id. */
  id: string;
  userId: string;
  username: string;
  fullName: string;
  profilePicture: string | null;
  /** In any letter case. */
  role: string;
  isVerified: boolean;
  /** Whether the viewer follows this follower. */
  isFollowing: boolean;
}

export interface TrendingArtist {
  /** The artist's profile id. */
  id: string;
  userId: string;
  username: string;
  fullName: string;
  profilePictureUrl: string | null;
  isTrending: boolean;
}

/** An artist's card in the explore tab. */
export interface ExploreArtist {
  /** The artist's profile id. */
  id: string;
  userId?: string;
  username: string;
  /** Never empty. */
  name: string;
  image: ImageSource;
}

/** Each is the beginning of the keys of one kind of list. */
export const ARTIST_QUERY_KEYS = {
  list: ['artists', 'list'] as const,
  followed: ['artists', 'followed'] as const,
  unfollowed: ['artists', 'unfollowed'] as const,
  trending: ['artists', 'trending'] as const,
  followers: ['artists', 'followers'] as const,
};
