import { graphqlRequest } from '#/core/api/graphql';
import { requireSuccess } from '#/core/api/requireSuccess';
import { CONTENT_LIKERS_QUERY, POST_LIKE_STATS_QUERY, TOGGLE_LIKE_MUTATION } from './documents';
import type { ContentLiker, LikedContent, LikeStats } from './records';
import { queueLikesRequest } from './requestQueue';

/** Everybody who likes it. */
export async function getContentLikers(content: LikedContent): Promise<ContentLiker[]> {
  const { contentLikers } = await queueLikesRequest(() => graphqlRequest(CONTENT_LIKERS_QUERY, content), {
    contentId: content.contentId,
    isUrgent: true,
  });
  return requireLikers(contentLikers);
}

export async function getPostLikeStats(
  content: LikedContent,
  viewerId: string,
  { isUrgent = true, signal }: { isUrgent?: boolean; signal?: AbortSignal } = {},
): Promise<LikeStats> {
  const { contentLikers } = await queueLikesRequest(
    () => graphqlRequest(POST_LIKE_STATS_QUERY, content, { signal }),
    { contentId: content.contentId, isUrgent, signal },
  );
  const likers = requireLikers(contentLikers);
  return { likes: likers.length, isLiked: likers.some(({ profileId }) => profileId === viewerId) };
}

/** Turns the like of a profile on or off, whichever it wasn't. Answers with how it is now, where the server says it. */
export async function toggleLike(content: LikedContent, profileId: string) {
  const answer = await graphqlRequest(TOGGLE_LIKE_MUTATION, { ...content, profileId });
  const { liked, count } = requireSuccess(answer.toggleLike);
  return { isLiked: liked, likes: count };
}

/** No list is no answer, and not the answer that nobody likes it. */
function requireLikers<Liker>(likers: Liker[] | null): Liker[] {
  if (!Array.isArray(likers)) throw new Error('Likes unavailable');
  return likers;
}
