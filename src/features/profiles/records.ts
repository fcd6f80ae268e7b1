import { QUERY_KEYS } from '#/core/constants/queryKeys';

/** One record for every kind of account. A text that nobody has filled in is empty. */
export interface UserProfile {
  /** The profile's id, as `profileId`. */
  id: string;
  profileId: string;
  /** The account that owns the profile. */
  userId: string;
  /** May begin with an "@". */
  username: string;
  fullName: string;
  email: string;
  locationId: string;
  locationName: string;
  profilePicture: string;
  /** The kind of account, in any letter case. */
  category: string;
  bio: string;
  link: string;
  /** Names, not ids. */
  genres: string[];
  /** Not told in the answer to an update. */
  isVerified?: boolean;
}

export interface FanProfileStats {
  followingCount: number;
  subscriptionsCount: number;
  savedContentCount: number;
}

export interface ArtistProfileStats {
  followersCount: number;
  subscribersCount: number;
  contentUploadsCount: number;
}

type Id = string | null;

/** `[...all, profileId]` matches every `detail` of a profile, whoever asked for it; the statistics aren't below it. */
export const PROFILE_QUERY_KEYS = {
  all: [QUERY_KEYS.PROFILE] as const,
  detail: (profileId: Id, userId: Id) => [QUERY_KEYS.PROFILE, profileId, userId] as const,
  fanStats: (profileId: Id) => [QUERY_KEYS.PROFILE, 'fan-stats', profileId] as const,
  artistStats: (profileId: Id) => [QUERY_KEYS.PROFILE, 'artist-stats', profileId] as const,
};
