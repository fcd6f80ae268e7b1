import { QUERY_KEYS } from '#/core/constants/queryKeys';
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
  list: [QUERY_KEYS.ARTISTS, 'list'] as const,
  followed: [QUERY_KEYS.ARTISTS, 'followed'] as const,
  unfollowed: [QUERY_KEYS.ARTISTS, 'unfollowed'] as const,
  trending: [QUERY_KEYS.ARTISTS, 'trending'] as const,
  followers: [QUERY_KEYS.ARTISTS, 'followers'] as const,
};
