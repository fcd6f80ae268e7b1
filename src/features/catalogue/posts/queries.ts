import { skipToken } from '@tanstack/react-query';
import { FRESH_MS } from '#/core/query/queryClient';
import { useLiveQuery } from '#/core/query/useReloadOnFocus';
import { POST_QUERY_KEYS } from './records';
import { getPostByArtistProfile, getPostById } from './service';

/** `userId` is the profile's owner, when that is somebody else than the viewer. */
export function usePostsByArtistProfile(profileId: string | null, userId: string | null = null) {
  return useLiveQuery(
    {
      queryKey: POST_QUERY_KEYS.byProfile(profileId, userId),
      queryFn: profileId ? () => getPostByArtistProfile(profileId, userId) : skipToken,
    },
    FRESH_MS,
  );
}

export function usePostById(postId: string | null, userId: string | null = null) {
  return useLiveQuery({
    queryKey: POST_QUERY_KEYS.byId(postId, userId),
    queryFn: postId ? () => getPostById(postId, userId) : skipToken,
  });
}
