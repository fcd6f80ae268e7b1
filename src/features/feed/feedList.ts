import { sortByCreatedAtDesc } from '#/core/dates/createdAt';
import type { CachedFeed, FeedPage, FeedPost } from './records';

/** The pages as one list, newest first. What moved to a later page while it was being read is shown once. */
export function mergeFeedPages(pages: readonly FeedPage[]): FeedPost[] {
  const postsById = new Map<string, FeedPost>();
  for (const post of pages.flatMap(({ posts }) => posts)) {
    if (!postsById.has(post.id)) postsById.set(post.id, post);
  }
  return sortByCreatedAtDesc([...postsById.values()], ({ createdAt }) => createdAt);
}

/** A new answer that reports no likes doesn't take away those that the list has already shown. */
export function keepKnownLikes(page: FeedPage, cached: CachedFeed | undefined): FeedPage {
  const known = new Map(cached && mergeFeedPages(cached.pages).map((post) => [post.id, post]));
  const posts = page.posts.map((post) => {
    const former = known.get(post.id);
    const isKept = former && (former.isLiked || (post.likes === 0 && !post.isLiked));
    return isKept ? { ...post, likes: former.likes, isLiked: former.isLiked } : post;
  });
  return { ...page, posts };
}

/** Feed items name only the author's profile. `userIds` holds the users of the profiles that are known. */
export function withAuthorUserIds(posts: FeedPost[], userIds: ReadonlyMap<string, string>): FeedPost[] {
  return posts.map((post) => {
    const userId = post.author.userId || userIds.get(post.author.profileId ?? '');
    return userId === post.author.userId ? post : { ...post, author: { ...post.author, userId } };
  });
}
