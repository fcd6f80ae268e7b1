import { QUERY_KEYS } from '#/core/constants/queryKeys';
import type { ImageSource } from '#/core/images/imageSource';

/** An artist's text with pictures. */
export interface Post {
  id: string;
  userId: string;
  profileId: string;
  text: string | null;
  /** URLs, in order. */
  images: string[];
  isExclusive: boolean;
  /** ISO 8601, as `updatedAt`. */
  createdAt: string;
  updatedAt: string;
  likes: number;
  isLiked: boolean;
}

/** A photo post as a cell of an artist profile's grid. */
export interface ArtistGridPost {
  id: string;
  caption: string;
  /** Missing while nobody has said how many. */
  likes?: number;
  comments: number;
  hasStar: boolean;
  isLocked: boolean;
  isLiked: boolean;
  createdAt: string;
  images: ImageSource[];
}

export const POST_QUERY_KEYS = {
  all: [QUERY_KEYS.POSTS] as const,
  byProfile: (profileId: string | null, userId: string | null) =>
    [QUERY_KEYS.POSTS, 'profile', profileId, userId] as const,
  byId: (postId: string | null, userId: string | null) => [QUERY_KEYS.POSTS, 'id', postId, userId] as const,
};
