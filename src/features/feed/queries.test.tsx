import { QueryClient } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { FALLBACK_ARTIST_AVATAR } from '#/core/images/artistPicture';
import { persistQueryCache, restoreQueryCache } from '#/core/query/persistence';
import { queryClient } from '#/core/query/queryClient';
import { request, wrapper } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { prependCreatedPostToFeed } from '#/features/catalogue/feedPosts/cachedFeed';
import { type FeedItem, mapFeedItemToFeedPost } from '#/features/catalogue/feedPosts/mappers';
import { type FeedPost, feedKeys } from '#/features/catalogue/feedPosts/records';
import { evictContent } from '#/features/catalogue/publishedLists';
import { GET_FEED_QUERY } from './documents';
import { askForFeedAhead, useFeed } from './queries';

jest.mock('#/core/api/graphql');

const NEWEST = Date.parse('2026-12-22T12:00:00Z');

/** The item number 0 is the newest. */
const item = (number: number) =>
  ({
    id: `item-${number}`,
    type: 'song',
    title: 'Tide',
    createdAt: new Date(NEWEST - number * 60_000).toISOString(),
  }) as FeedItem;

/**
 * Pages of two of the items from `first` to 5; their cursor is the item that comes next. This version of the app doesn't
 * know what comes before `firstKnown`.
 */
function serveItems(first = 0, firstKnown = first): void {
  request.mockImplementation(async (_query, { cursor }) => {
    const start = cursor ? Number(cursor) : first;
    const items = [start, start + 1]
      .filter((number) => number <= 5)
      .map((number) => ({ ...item(number), ...(number < firstKnown && { type: 'poll' }) }));
    const hasMore = start + 2 <= 5;
    const pagination = { limit: 2, hasMore, nextCursor: hasMore ? String(start + 2) : null };
    const answer = { success: true, message: null, data: { items, pagination } };
    return { getFeed: answer, getDiscoverFeed: answer, getTrendingArtists: [] };
  });
}

const renderFeed = (tab: 'following' | 'discover' = 'following') =>
  renderHook(() => useFeed(tab), { wrapper }).result;
const ids = (posts: FeedPost[]) => posts.map(({ id }) => id.replace('item-', '')).join('');

beforeEach(() => {
  signIn({ profileId: 'profile' });
  serveItems();
});

it('whoever reads further down keeps their post when much is new', async () => {
  const shown: string[] = [];
  const show = () => {
    const feed = useFeed('following', true);
    shown.push(ids(feed.posts));
    return feed;
  };
  const { result: feed } = renderHook(show, { wrapper });
  await waitFor(() => expect(ids(feed.current.posts)).toBe('01'));
  await act(() => feed.current.fetchNextPage());
  await waitFor(() => expect(ids(feed.current.posts)).toBe('0123'));

  shown.length = 0;
  serveItems(-3);
  await act(() => feed.current.handleRefresh());
  await waitFor(() => expect(ids(feed.current.posts)).toBe('-3-2-101234'));
  expect(new Set(shown)).toEqual(new Set(['0123', '-3-2-101234']));
});

it('a deleted post goes at once, also the last one that whoever reads further down has', async () => {
  const { result: feed } = renderHook(() => useFeed('following', true), { wrapper });
  await waitFor(() => expect(ids(feed.current.posts)).toBe('01'));
  await act(() => feed.current.fetchNextPage());
  await waitFor(() => expect(ids(feed.current.posts)).toBe('0123'));
  request.mockReturnValue(new Promise(() => {}));
  act(() => evictContent({ id: 'item-3', postType: 'song' }));
  await waitFor(() => expect(ids(feed.current.posts)).toBe('012'));
});

it('brings page after page, each once, however often it is asked', async () => {
  const feed = renderFeed();
  expect(feed.current.isLoading).toBe(true);
  await waitFor(() => expect(ids(feed.current.posts)).toBe('01'));

  await act(() => Promise.all([feed.current.fetchNextPage(), feed.current.fetchNextPage()]));
  await waitFor(() => expect(ids(feed.current.posts)).toBe('0123'));

  // A refresh under way finishes first: it may move what stands on which page.
  serveItems(-1);
  let refresh: Promise<unknown> | undefined;
  act(() => {
    refresh = feed.current.handleRefresh();
  });
  await act(() => Promise.all([refresh, feed.current.fetchNextPage()]));
  await waitFor(() => expect(ids(feed.current.posts)).toBe('-101234'));
  await act(() => feed.current.fetchNextPage());
  await waitFor(() => expect(ids(feed.current.posts)).toBe('-1012345'));
  expect(feed.current.hasNextPage).toBe(false);
});

it('goes on until there is something to show', async () => {
  serveItems(0, 4);
  const states: string[] = [];
  renderHook(
    () => {
      const { posts, isLoading } = useFeed();
      states.push(isLoading ? 'loading' : ids(posts));
    },
    { wrapper },
  );
  await waitFor(() => expect(states.at(-1)).toBe('45'));
  expect(new Set(states)).toEqual(new Set(['loading', '45']));
});

it('is asked for once when it was asked for ahead of its screen', async () => {
  askForFeedAhead();
  const feed = renderFeed();
  await waitFor(() => expect(ids(feed.current.posts)).toBe('01'));
  expect(request.mock.calls.filter(([query]) => query === GET_FEED_QUERY)).toHaveLength(1);
});

it('is as old as its question: what is saved before the answer comes is newer', async () => {
  let answeredAt = 0;
  const answer = request.getMockImplementation();
  request.mockImplementation(async (...question) => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    answeredAt = Date.now();
    return answer?.(...question);
  });
  const feed = renderFeed();
  await waitFor(() => expect(feed.current.posts).toHaveLength(2));
  expect(feed.current.posts[0]?.knownAt).toBeLessThan(answeredAt);
});

it('keeps what it shows when a refresh fails, and tells so', async () => {
  const feed = renderFeed('discover');
  await waitFor(() => expect(feed.current.posts).toHaveLength(2));
  request.mockResolvedValue({ getDiscoverFeed: { success: false, message: 'Down', data: null } });
  await act(() => feed.current.handleRefresh());
  expect(feed.current).toMatchObject({ isError: true, isLoading: false, refreshing: false });
  expect(feed.current.posts).toHaveLength(2);
});

it('tells a page that could not be had from the end of the list, and goes on from there', async () => {
  const feed = renderFeed();
  await waitFor(() => expect(feed.current.posts).toHaveLength(2));
  request.mockRejectedValue(new Error('Network error'));
  await act(() => feed.current.fetchNextPage());
  await waitFor(() => expect(feed.current.isNextPageError).toBe(true));
  serveItems();
  await act(() => feed.current.fetchNextPage());
  await waitFor(() => expect(ids(feed.current.posts)).toBe('0123'));
  expect(feed.current.isNextPageError).toBe(false);
});

it('shows a new post first, in a list that was never loaded only until it has come', async () => {
  const created = mapFeedItemToFeedPost(item(4)) as FeedPost;
  prependCreatedPostToFeed(created, 'profile');
  const feed = renderFeed();
  expect(ids(feed.current.posts)).toBe('4');
  await waitFor(() => expect(ids(feed.current.posts)).toBe('01'));

  prependCreatedPostToFeed({ ...created, createdAt: new Date().toISOString() }, 'profile');
  await waitFor(() => expect(ids(feed.current.posts)).toBe('401'));
});

it('comes back after a restart as it was, with the pictures that ship with the app', async () => {
  const feed = renderFeed();
  await waitFor(() => expect(feed.current.posts).toHaveLength(2));
  persistQueryCache(queryClient);

  const next = new QueryClient();
  await restoreQueryCache(next);
  const key = feedKeys.posts('profile', 'following');
  expect(next.getQueryData(key)).toEqual(queryClient.getQueryData(key));
  expect(next.getQueryData(key)).toMatchObject({
    pages: [{ posts: [{ author: { avatar: FALLBACK_ARTIST_AVATAR } }, {}] }],
  });
  next.clear();
});
