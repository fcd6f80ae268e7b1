import { skipToken, useQuery } from '@tanstack/react-query';
import { useSession } from '#/core/session/sessionStore';
import { LIBRARY_QUERY_KEYS } from './records';
import {
  getLibraryAlbums,
  getLibraryPitches,
  getLibraryPosts,
  getLibrarySongs,
  getLibraryVideos,
  getMyLibraryCounts,
} from './service';

type Id = string | null;

/** Of the viewer's own profile where none is named. An empty id asks for nothing. */
function useLibrary<Answer>(
  keyOf: (profileId: Id) => readonly unknown[],
  ask: (profileId: string) => Promise<Answer>,
  { profileId, enabled = true }: { profileId?: Id; enabled?: boolean } = {},
) {
  const { user, isAuthenticated } = useSession();
  const id = (isAuthenticated && (profileId ?? user?.profileId)) || null;
  return useQuery({ enabled, queryKey: keyOf(id), queryFn: id ? () => ask(id) : skipToken });
}

export const useMyLibraryCounts = (profileId?: Id) =>
  useLibrary(LIBRARY_QUERY_KEYS.counts, getMyLibraryCounts, { profileId });

/** While it isn't enabled, it gives what others have asked for. */
export const useLibrarySongs = (options?: { enabled: boolean }) =>
  useLibrary(LIBRARY_QUERY_KEYS.songs, getLibrarySongs, options);

export const useLibraryAlbums = () => useLibrary(LIBRARY_QUERY_KEYS.albums, getLibraryAlbums);

export const useLibraryVideos = () => useLibrary(LIBRARY_QUERY_KEYS.videos, getLibraryVideos);

export const useLibraryPosts = () => useLibrary(LIBRARY_QUERY_KEYS.posts, getLibraryPosts);

export const useLibraryPitches = (profileId?: Id) =>
  useLibrary(LIBRARY_QUERY_KEYS.pitches, getLibraryPitches, { profileId });
