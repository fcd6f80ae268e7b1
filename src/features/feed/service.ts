import { graphqlRequest } from '#/core/api/graphql';
import type { ApiGetFeedQuery } from '#/core/api/operations.generated';
import { mapFeedItemToFeedPost } from '#/features/catalogue/feedPosts/mappers';
import { FEED_PAGE_SIZE, type FeedPage } from '#/features/catalogue/feedPosts/records';
import { GET_DISCOVER_FEED_QUERY, GET_FEED_QUERY } from './documents';

/** What the artists whom the profile follows have published. Without a cursor, the first page. */
export async function getFeedPosts(profileId: string, cursor: string | null = null): Promise<FeedPage> {
  const askedAt = Date.now();
  const { getFeed } = await graphqlRequest(GET_FEED_QUERY, {
    profileId,
    limit: FEED_PAGE_SIZE,
    ...(cursor && { cursor }),
  });
  return toFeedPage(getFeed, askedAt);
}

/** What all artists have published. */
export async function getDiscoverFeedPosts(cursor: string | null = null): Promise<FeedPage> {
  const askedAt = Date.now();
  const { getDiscoverFeed } = await graphqlRequest(GET_DISCOVER_FEED_QUERY, {
    limit: FEED_PAGE_SIZE,
    ...(cursor && { cursor }),
  });
  return toFeedPage(getDiscoverFeed, askedAt);
}

/** What the viewer has done while the answer was on its way isn't in it. */
function toFeedPage(answer: ApiGetFeedQuery['getFeed'], askedAt: number): FeedPage {
  if (!answer.success || !answer.data) throw new Error(answer.message || 'Failed to fetch feed');
  const { items, pagination } = answer.data;
  const hasMore = pagination?.hasMore ?? false;
  const nextCursor = pagination?.nextCursor ?? null;
  return {
    posts: items.flatMap((item) => {
      const post = mapFeedItemToFeedPost(item);
      return post ? { ...post, knownAt: askedAt } : [];
    }),
    hasMore,
    nextCursor: hasMore && nextCursor?.trim() ? nextCursor : null,
  };
}
