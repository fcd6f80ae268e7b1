import type { FeedPage, FeedPost } from '#/features/catalogue/feedPosts/records';
import { keepKnownLikes, mergeFeedPages } from './feedList';

const post = (id: string, day: number, fields: Partial<FeedPost> = {}) =>
  ({ id, createdAt: `2026-12-0${day}T10:00:00Z`, likes: 0, isLiked: false, ...fields }) as FeedPost;
const page = (...posts: FeedPost[]): FeedPage => ({ posts, hasMore: true, nextCursor: 'next' });

it('lists each post once, newest first', () => {
  const pages = [
    page(post('a', 5), post('b', 3, { likes: 1 })),
    page(post('b', 3, { likes: 9 }), post('c', 4), post('d', 3)),
  ];
  expect(mergeFeedPages(pages).map(({ id, likes }) => `${id}${likes}`)).toEqual(['a0', 'c0', 'b1', 'd0']);
});

it.each([
  ['no likes reported', { likes: 0 }, { likes: 4 }, { likes: 4, isLiked: false, knownAt: 1 }],
  ['likes reported', { likes: 2 }, { likes: 4 }, { likes: 2, isLiked: false, knownAt: 2 }],
  ['liked before', { likes: 2 }, { likes: 5, isLiked: true }, { likes: 5, isLiked: true, knownAt: 1 }],
  ['never liked', { likes: 0 }, { likes: 0 }, { likes: 0, isLiked: false, knownAt: 2 }],
  ['not seen before', { likes: 0 }, null, { likes: 0, isLiked: false, knownAt: 2 }],
])('%s', (_case, fetched, known, expected) => {
  const cached = known
    ? { pages: [page(post('a', 1, { ...known, knownAt: 1 }))], pageParams: [null] }
    : undefined;
  expect(keepKnownLikes(page(post('a', 1, { ...fetched, knownAt: 2 })), cached).posts).toEqual([
    post('a', 1, expected),
  ]);
});
