import { act, renderHook } from '@testing-library/react-native';
import { queryClient } from '#/core/query/queryClient';
import {
  getCachedFeedPostsForProfile,
  mapCachedFeedToArtistContent,
  overlayFeedLikesOnArtistContent,
  patchFeedPostBookmark,
  useCachedFeedPostsForProfile,
} from './cachedFeed';
import { type CachedFeed, type FeedPost, feedKeys } from './records';

const post = (id: string, fields: object = {}) =>
  ({
    id,
    postType: 'song',
    author: { profileId: 'luna' },
    song: { title: id },
    likes: 1,
    comments: 0,
    isLiked: false,
    isBookmarked: false,
    ...fields,
  }) as FeedPost;

const FOLLOWING = feedKeys.posts('me', 'following');
const DISCOVER = feedKeys.posts('me', 'discover');

function cache(key: readonly unknown[], posts: FeedPost[], updatedAt?: number): void {
  const pages = posts.map((only) => ({ posts: [only], hasMore: true, nextCursor: 'next' }));
  act(() => {
    queryClient.setQueryData<CachedFeed>(key, { pages, pageParams: pages.map(() => null) }, { updatedAt });
  });
}

afterEach(() => queryClient.clear());

it("finds an artist's posts in all lists, each once", () => {
  cache(FOLLOWING, [post('a'), post('other', { author: { profileId: 'sol' } }), post('b')]);
  cache(DISCOVER, [post('c'), post('a', { likes: 5 })]);
  const posts = getCachedFeedPostsForProfile('luna');
  expect(posts.map(({ id, likes }) => `${id}${likes}`)).toEqual(['a5', 'b1', 'c1']);
});

it('gives a new list only for what its readers show', async () => {
  cache(FOLLOWING, [post('a')]);
  const { result } = renderHook(() => useCachedFeedPostsForProfile('luna'));
  const first = result.current;
  const change = async (fields: object) => {
    cache(FOLLOWING, [post('a', fields)]);
    await act(() => new Promise((resolve) => setTimeout(resolve)));
  };
  await change({ comments: 4 });
  expect(result.current).toBe(first);
  await change({ likes: 2 });
  expect(result.current).toMatchObject([{ id: 'a', likes: 2 }]);
});

it('lays likes over cells, and saves over songs only', () => {
  const cells = ['song', 'album', 'unknown'].map((id) => ({ id, isBookmarked: false }));
  const liked = { likes: 7, isLiked: true, isBookmarked: true };
  const posts = [post('song', liked), post('album', { ...liked, postType: 'album' })];
  expect(overlayFeedLikesOnArtistContent(cells, posts)).toEqual([
    { id: 'song', likes: 7, isLiked: true, isBookmarked: true },
    { id: 'album', likes: 7, isLiked: true, isBookmarked: false },
    cells[2],
  ]);
});

it('sorts posts into the cells of a profile', () => {
  const content = mapCachedFeedToArtistContent([
    post('photo', { postType: 'post', content: 'Hello' }),
    post('song'),
    post('video', { postType: 'video', video: { title: 'Live' } }),
    post('album', { postType: 'album', album: { title: 'Shore' } }),
    post('event', { postType: 'event' }),
  ]);
  expect(content).toMatchObject({
    posts: [{ id: 'photo', caption: 'Hello', images: [] }],
    songs: [{ id: 'song', title: 'song' }],
    videos: [{ id: 'video', title: 'Live' }],
    albums: [{ id: 'album', title: 'Shore' }],
  });
});

it('shows a save everywhere without making a list look fresh', () => {
  cache(FOLLOWING, [post('a'), post('b')], 1000);
  cache(DISCOVER, [post('b')], 1000);
  const before = queryClient.getQueryData<CachedFeed>(DISCOVER);
  patchFeedPostBookmark('a', true);
  const following = queryClient.getQueryState<CachedFeed>(FOLLOWING);
  expect(following?.data?.pages.map(({ posts }) => posts[0]?.isBookmarked)).toEqual([true, false]);
  expect(following?.dataUpdatedAt).toBe(1000);
  expect(queryClient.getQueryData(DISCOVER)).toBe(before);
});
