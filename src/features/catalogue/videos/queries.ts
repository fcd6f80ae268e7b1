import { skipToken } from '@tanstack/react-query';
import { FRESH_MS } from '#/core/query/queryClient';
import { useLiveQuery } from '#/core/query/useReloadOnFocus';
import { keepProfileData } from '../keepProfileData';
import { VIDEO_QUERY_KEYS } from './records';
import { getVideoById, getVideosByArtist } from './service';

/** `userId` is the profile's owner, when that is somebody else than the viewer. */
export function useVideosByArtistProfile(profileId: string | null, userId: string | null = null) {
  return useLiveQuery(
    {
      queryKey: VIDEO_QUERY_KEYS.byProfile(profileId, userId),
      queryFn: profileId ? () => getVideosByArtist(profileId, userId) : skipToken,
      placeholderData: keepProfileData(profileId),
    },
    FRESH_MS,
  );
}

export function useVideoById(videoId: string | null) {
  return useLiveQuery({
    queryKey: VIDEO_QUERY_KEYS.byId(videoId),
    queryFn: videoId ? () => getVideoById(videoId) : skipToken,
  });
}
