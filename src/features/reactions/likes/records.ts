import type { ApiContentLikersQuery } from '#/core/api/operations.generated';
import type { LikeContentType } from '#/core/constants/postTypes';

export interface LikeStats {
  /** How many people like it. */
  likes: number;
  /** Whether the viewer is one of them. */
  isLiked: boolean;
}

/** The server may leave out anything but the profile. */
export type ContentLiker = NonNullable<ApiContentLikersQuery['contentLikers']>[number];

/** What is liked: things of different kinds may share ids. */
export interface LikedContent {
  contentId: string;
  type: LikeContentType;
}

export const POST_LIKES = 'postLikes';

export const postLikesKey = ({ contentId, type }: LikedContent, viewerId: string) =>
  [POST_LIKES, type, contentId, viewerId] as const;
