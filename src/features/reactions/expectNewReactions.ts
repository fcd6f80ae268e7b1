import type { LikeContentType } from '#/core/constants/postTypes';
import { queryClient } from '#/core/query/queryClient';
import { commentsQuery } from './comments/cachedComments';
import { POST_LIKES } from './likes/records';

/** For who has heard of a new like or comment before the cards have: their numbers are asked for again. */
export function expectNewReactions(content: { contentId: string; type: LikeContentType }): void {
  void queryClient.invalidateQueries({ queryKey: [POST_LIKES, content.type, content.contentId] });
  void queryClient.prefetchQuery({ ...commentsQuery(content), staleTime: 0 });
}
