import type { PostType } from '#/core/constants/postTypes';
import { useCachedFeedPostsForProfile } from '#/features/catalogue/feedPosts/cachedFeed';
import type { FeedPost } from '#/features/catalogue/feedPosts/records';
import { useSavedIds } from '#/features/reactions/saves/queries';

/** An artist's lists come without likes, comments and saves: this adds what the feed and the library know of them. */
export function useKnownReactions(
  posts: readonly FeedPost[],
  profileId: string | null,
  postType: PostType,
): FeedPost[] {
  const feedPosts = useCachedFeedPostsForProfile(profileId);
  const savedIds = useSavedIds(postType);
  return posts.map((post) => {
    const known = feedPosts.find(({ id }) => id === post.id);
    return {
      ...post,
      likes: known?.likes,
      comments: known?.comments,
      isLiked: known?.isLiked ?? false,
      isBookmarked: savedIds?.has(post.id) ?? known?.isBookmarked ?? false,
      // Whatever else is learned of them is newer than nothing.
      knownAt: known?.knownAt ?? 0,
    };
  });
}
