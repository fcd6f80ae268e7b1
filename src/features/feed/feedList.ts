import { sortByCreatedAtDesc } from '#/core/dates/createdAt';
import type { CachedFeed, FeedPage, FeedPost } from '#/features/catalogue/feedPosts/records';

/** A post can move to a later page while the list is being read: the first copy counts. */
function postsById(pages: readonly FeedPage[]): Map<string, FeedPost> {
  const posts = new Map<string, FeedPost>();
  for (const post of pages.flatMap((page) => page.posts)) {
    if (!posts.has(post.id)) posts.set(post.id, post);
  }
  return posts;
}

/**
 * The pages as one list, newest first, each post once. Three places rest on the order by time, and all need changing for
 * another one: this, the back end's `backend/feed/pages.ts`, and `isTooShort` in queries.ts.
 */
export function mergeFeedPages(pages: readonly FeedPage[]): FeedPost[] {
  return sortByCreatedAtDesc([...postsById(pages).values()], ({ createdAt }) => createdAt);
}

/**
 * A new answer that reports no likes doesn't take away those that the list has already shown. They stay as old as they
 * are: whatever else has been learned of them since is newer.
 */
export function keepKnownLikes(page: FeedPage, cached: CachedFeed | undefined): FeedPage {
  const known = postsById(cached?.pages ?? []);
  const posts = page.posts.map((post) => {
    const former = known.get(post.id);
    const isKept = former?.likes && (former.isLiked || (!post.likes && !post.isLiked));
    return isKept ? { ...post, likes: former.likes, isLiked: former.isLiked, knownAt: former.knownAt } : post;
  });
  return { ...page, posts };
}
