import { sortByCreatedAtDesc } from '#/core/dates/createdAt';
import type { CachedFeed, FeedPage, FeedPost } from './records';

/** A post can move to a later page while the list is being read: the first copy counts. */
function postsById(pages: readonly FeedPage[]): Map<string, FeedPost> {
  const posts = new Map<string, FeedPost>();
  for (const post of pages.flatMap((page) => page.posts)) {
    if (!posts.has(post.id)) posts.set(post.id, post);
  }
  return posts;
}

/** The pages as one list, newest first, each post once. */
export function mergeFeedPages(pages: readonly FeedPage[]): FeedPost[] {
  return sortByCreatedAtDesc([...postsById(pages).values()], ({ createdAt }) => createdAt);
}

/** A new answer that reports no likes doesn't take away those that the list has already shown. */
export function keepKnownLikes(page: FeedPage, cached: CachedFeed | undefined): FeedPage {
  const known = postsById(cached?.pages ?? []);
  const posts = page.posts.map((post) => {
    const former = known.get(post.id);
    const isKept = former && (former.isLiked || (post.likes === 0 && !post.isLiked));
    return isKept ? { ...post, likes: former.likes, isLiked: former.isLiked } : post;
  });
  return { ...page, posts };
}

/** Cards draw again when their post is another object, so a completed post is made once. */
const completedPosts = new WeakMap<FeedPost, FeedPost>();

/** Feed items name only the author's profile, not whose it is. */
export function withAuthorUserIds(
  posts: FeedPost[],
  artists: readonly { id: string; userId: string }[],
): FeedPost[] {
  const userIds = new Map(artists.map(({ id, userId }) => [id, userId]));
  return posts.map((post) => {
    const userId = userIds.get(post.author.profileId ?? '');
    if (post.author.userId || !userId) return post;
    const completed = completedPosts.get(post) ?? { ...post, author: { ...post.author, userId } };
    completedPosts.set(post, completed);
    return completed;
  });
}
