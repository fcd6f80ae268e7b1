import { graphqlRequest } from '#/core/api/graphql';
import type { ApiFeedItemsFragment } from '#/core/api/operations.generated';
import { queryClient } from '#/core/query/queryClient';
import { GET_DISCOVER_FEED_QUERY, GET_FEED_QUERY } from './documents';
import { mapFeedItemToFeedPost } from './mappers';
import { type CachedFeed, FEED_PAGE_SIZE, type FeedPage, type FeedPost, feedKeys } from './records';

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

/** Shows what a profile has just made at the top of its lists, until the server's lists have it too. */
export function prependCreatedPostToFeed(post: FeedPost, profileId: string | null): void {
  for (const key of feedKeys.lists(profileId)) {
    const cached = queryClient.getQueryData<CachedFeed>(key);
    if (cached) {
      queryClient.setQueryData<CachedFeed>(key, withPostFirst(cached, post));
    } else {
      const page: FeedPage = { posts: [post], hasMore: false, nextCursor: null };
      // Stale from the start: it isn't the list, only what is known of it.
      queryClient.setQueryData<CachedFeed>(key, { pages: [page], pageParams: [null] }, { updatedAt: 0 });
    }
  }
}

function withPostFirst({ pages, pageParams }: CachedFeed, post: FeedPost): CachedFeed {
  return {
    pageParams,
    pages: pages.map((page, index) => {
      const others = page.posts.filter(({ id }) => id !== post.id);
      return { ...page, posts: index === 0 ? [post, ...others] : others };
    }),
  };
}
