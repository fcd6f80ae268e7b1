import { skipToken, useQuery } from '@tanstack/react-query';
import { queryClient } from '#/core/query/queryClient';
import { POST_QUERY_KEYS } from './records';
import { getPostByArtistProfile, getPostById } from './service';

/** `userId` is the profile's owner, when that is somebody else than the viewer. */
export function usePostsByArtistProfile(profileId: string | null, userId: string | null = null) {
  return useQuery({
    queryKey: POST_QUERY_KEYS.byProfile(profileId, userId),
    queryFn: profileId ? () => getPostByArtistProfile(profileId, userId) : skipToken,
  });
}

export function usePostById(postId: string | null, userId: string | null = null) {
  return useQuery({
    queryKey: POST_QUERY_KEYS.byId(postId, userId),
    queryFn: postId ? () => getPostById(postId, userId) : skipToken,
  });
}

/** Takes a deleted post out of the cached lists, once the server has confirmed the deletion. */
export function evictPost(postId: string): void {
  queryClient.setQueriesData<unknown>({ queryKey: POST_QUERY_KEYS.all }, (cached: unknown) =>
    Array.isArray(cached) ? cached.filter(({ id }) => id !== postId) : cached,
  );
}
