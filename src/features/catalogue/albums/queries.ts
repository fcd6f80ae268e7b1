import { skipToken } from '@tanstack/react-query';
import { FRESH_MS } from '#/core/query/queryClient';
import { useLiveQuery } from '#/core/query/useReloadOnFocus';
import { keepProfileData } from '../keepProfileData';
import { ALBUM_QUERY_KEYS } from './records';
import { getAlbumById, getAlbumsByArtist } from './service';

/** `userId` is the profile's owner, when that is somebody else than the viewer. */
export function useAlbumsByArtistProfile(profileId: string | null, userId: string | null = null) {
  return useLiveQuery(
    {
      queryKey: ALBUM_QUERY_KEYS.byProfile(profileId, userId),
      queryFn: profileId ? () => getAlbumsByArtist(profileId, userId) : skipToken,
      placeholderData: keepProfileData(profileId),
    },
    FRESH_MS,
  );
}

export function useAlbumById(albumId: string | null, userId: string | null = null) {
  return useLiveQuery({
    queryKey: ALBUM_QUERY_KEYS.detail(albumId, userId),
    queryFn: albumId ? () => getAlbumById(albumId, userId) : skipToken,
  });
}
