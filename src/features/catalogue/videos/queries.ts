import { skipToken, useQuery } from '@tanstack/react-query';
import { keepProfileData } from '../keepProfileData';
import { VIDEO_QUERY_KEYS } from './records';
import { getVideoById, getVideosByArtist } from './service';

/** `userId` is the profile's owner, when that is somebody else than the viewer. */
export function useVideosByArtistProfile(profileId: string | null, userId: string | null = null) {
  return useQuery({
    queryKey: VIDEO_QUERY_KEYS.byProfile(profileId, userId),
    queryFn: profileId ? () => getVideosByArtist(profileId, userId) : skipToken,
    placeholderData: keepProfileData(profileId),
  });
}

export function useVideoById(videoId: string | null) {
  return useQuery({
    queryKey: VIDEO_QUERY_KEYS.byId(videoId),
    queryFn: videoId ? () => getVideoById(videoId) : skipToken,
  });
}
