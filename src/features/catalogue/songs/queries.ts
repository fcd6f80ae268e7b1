import { skipToken } from '@tanstack/react-query';
import { FRESH_MS } from '#/core/query/queryClient';
import { useLiveQuery } from '#/core/query/useReloadOnFocus';
import { keepProfileData } from '../keepProfileData';
import { SONG_QUERY_KEYS, type Song } from './records';
import { getSongsByArtist } from './service';

/** `userId` is the profile's owner, when that is somebody else than the viewer. */
export function useSongsByArtistProfile(profileId: string | null, userId: string | null = null) {
  return useSongs(profileId, userId, (songs) => songs);
}

/** The API gives no single song: it's found among the artist's. Null when it isn't there. */
export function useSongById(songId: string | null, profileId: string | null) {
  return useSongs(songId && profileId, null, (songs) => songs.find(({ id }) => id === songId) ?? null);
}

function useSongs<Selected>(
  profileId: string | null,
  userId: string | null,
  select: (songs: Song[]) => Selected,
) {
  return useLiveQuery(
    {
      queryKey: SONG_QUERY_KEYS.byProfile(profileId || null, userId),
      queryFn: profileId ? () => getSongsByArtist(profileId, userId) : skipToken,
      placeholderData: keepProfileData(profileId),
      select,
    },
    FRESH_MS,
  );
}
