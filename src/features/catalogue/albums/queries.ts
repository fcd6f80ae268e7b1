import { skipToken, useQuery } from '@tanstack/react-query';
import { keepProfileData } from '../keepProfileData';
import { ALBUM_QUERY_KEYS } from './records';
import { getAlbumById, getAlbumsByArtist } from './service';

/** `userId` is the profile's owner, when that is somebody else than the viewer. */
export function useAlbumsByArtistProfile(profileId: string | null, userId: string | null = null) {
  return useQuery({
    queryKey: ALBUM_QUERY_KEYS.byProfile(profileId, userId),
    queryFn: profileId ? () => getAlbumsByArtist(profileId, userId) : skipToken,
    placeholderData: keepProfileData(profileId),
  });
}

export function useAlbumById(albumId: string | null, userId: string | null = null) {
  return useQuery({
    queryKey: ALBUM_QUERY_KEYS.detail(albumId, userId),
    queryFn: albumId ? () => getAlbumById(albumId, userId) : skipToken,
  });
}
