import type { PostType } from '#/core/constants/postTypes';
import { queryClient } from '#/core/query/queryClient';
import { refreshQueries } from '#/core/query/refreshQueries';
import { invalidateProfileQueries } from '#/features/profiles/queries';
import { prependCreatedPostToFeed } from './feedPosts/cachedFeed';
import { type FeedPost, feedKeys } from './feedPosts/records';
import { CONTENT_ROOTS, rootsOfLists } from './publishedLists';

/** The server may need a moment until its feed has what is new. */
const FEED_PREPEND_REFRESH_MS = 400;

/** Asks anew for all lists in which something has just been published or changed. */
export function refreshPublished(postType: PostType, profileId: string): void {
  for (const root of rootsOfLists(postType)) void refreshQueries({ queryKey: [root] });
  void invalidateProfileQueries(queryClient, profileId);
  setTimeout(() => void refreshQueries({ queryKey: feedKeys.all }), FEED_PREPEND_REFRESH_MS);
}

/** Puts what a profile has just published first in the feed, and in those of the profile's lists that are cached. */
export function showNewContent(post: FeedPost, item: { id: string }, profileId: string): void {
  prependCreatedPostToFeed(post, profileId);
  queryClient.setQueriesData<unknown>(
    { queryKey: [CONTENT_ROOTS[post.postType], 'profile', profileId] },
    (cached: unknown) =>
      Array.isArray(cached) ? [item, ...cached.filter(({ id }) => id !== item.id)] : cached,
  );
}
