import { QUERY_KEYS } from '#/core/constants/queryKeys';
import type { ImageSource } from '#/core/images/imageSource';

export interface Video {
  id: string;
  userId: string;
  /** The artist profile that owns it. */
  profileId: string;
  /** The uploaded video file. */
  mediaId: string;
  title: string;
  description: string | null;
  coverImageUrl: string | null;
  coverImageKey: string | null;
  isExclusive: boolean;
  isPublished: boolean;
  /** Signed: it works for `videoUrlExpiresIn` seconds. Null when the viewer may not see the video. */
  videoUrl: string | null;
  videoUrlExpiresIn: number | null;
  /** ISO 8601, as `updatedAt`. */
  createdAt: string;
  updatedAt: string;
}

/** A video as a cell of an artist profile's grid. */
export interface ArtistVideo {
  id: string;
  title: string;
  /** ISO 8601. */
  createdAt: string;
  image: ImageSource;
  videoUrl: string;
  /** Missing while nobody has said how many. */
  likes?: number;
  comments: number;
  hasStar: boolean;
  isExclusive?: boolean;
  isLocked: boolean;
  isLiked?: boolean;
}

export const VIDEO_QUERY_KEYS = {
  all: [QUERY_KEYS.VIDEOS] as const,
  byProfile: (profileId: string | null, userId?: string | null) =>
    [QUERY_KEYS.VIDEOS, 'profile', profileId, userId] as const,
  byId: (videoId: string | null) => [QUERY_KEYS.VIDEOS, 'detail', videoId] as const,
};
