import type { PostType } from '#/core/constants/postTypes';
import { queryClient } from '#/core/query/queryClient';
import { invalidateProfileQueries } from '#/features/profiles/queries';
import { CONTENT_ROOTS } from './deleteContent';
import { feedKeys } from './feedPosts/records';

/** The server may need a moment until its feed has what is new. */
const FEED_PREPEND_REFRESH_MS = 400;

/** Asks anew for all lists in which something has just been published or changed. */
export function refreshPublished(postType: PostType, profileId: string): void {
  void queryClient.invalidateQueries({ queryKey: [CONTENT_ROOTS[postType]] });
  void invalidateProfileQueries(queryClient, profileId);
  setTimeout(() => void queryClient.invalidateQueries({ queryKey: feedKeys.all }), FEED_PREPEND_REFRESH_MS);
}
