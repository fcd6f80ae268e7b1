import { graphqlRequest } from '#/core/api/graphql';
import type { ApiFeedItemsFragment } from '#/core/api/operations.generated';
import { mapFeedItemToFeedPost } from '#/features/catalogue/feedPosts/mappers';
import { FEED_PAGE_SIZE, type FeedPage } from '#/features/catalogue/feedPosts/records';
import { GET_DISCOVER_FEED_QUERY, GET_FEED_QUERY } from './documents';

/** What the artists whom the profile follows have published. Without a cursor, the first page. */
export async function getFeedPosts(profileId: string, cursor: string | null = null): Promise<FeedPage> {
  const { getFeed } = await graphqlRequest(GET_FEED_QUERY, { profileId, limit: FEED_PAGE_SIZE, cursor });
  return toFeedPage(getFeed);
}

/** What all artists have published. */
export async function getDiscoverFeedPosts(cursor: string | null = null): Promise<FeedPage> {
  const { getDiscoverFeed } = await graphqlRequest(GET_DISCOVER_FEED_QUERY, {
    limit: FEED_PAGE_SIZE,
    cursor,
  });
  return toFeedPage(getDiscoverFeed);
}

interface FeedAnswer {
  success: boolean;
  message: string | null;
  data: ApiFeedItemsFragment | null;
}

function toFeedPage(answer: FeedAnswer | null): FeedPage {
  if (!answer?.success || !answer.data) throw new Error(answer?.message || 'Failed to fetch feed');
  const { items, pagination } = answer.data;
  const { hasMore, nextCursor } = pagination;
  return {
    posts: items.map(mapFeedItemToFeedPost).filter((post) => post !== null),
    hasMore,
    nextCursor: hasMore && nextCursor?.trim() ? nextCursor : null,
  };
}
