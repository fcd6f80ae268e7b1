import { skipToken, useQuery } from '@tanstack/react-query';
import { type PostType, type SavedContentType, toSavedContentType } from '#/core/constants/postTypes';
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

type Saved = readonly { id: string }[];

const LISTS: Partial<
  Record<SavedContentType, { keyOf: (id: Id) => readonly unknown[]; ask: (id: string) => Promise<Saved> }>
> = {
  POST: { keyOf: LIBRARY_QUERY_KEYS.posts, ask: getLibraryPosts },
  SONG: { keyOf: LIBRARY_QUERY_KEYS.songs, ask: getLibrarySongs },
  ALBUM: { keyOf: LIBRARY_QUERY_KEYS.albums, ask: getLibraryAlbums },
  VIDEO: { keyOf: LIBRARY_QUERY_KEYS.videos, ask: getLibraryVideos },
};

/** What the viewer has saved of a kind of feed item. Undefined while it isn't known, and for what can't be saved. */
export function useSavedIds(postType: PostType): ReadonlySet<string> | undefined {
  const list = LISTS[toSavedContentType(postType) ?? 'PLEDGE'];
  const { data } = useLibrary<Saved>(list?.keyOf ?? LIBRARY_QUERY_KEYS.posts, list?.ask ?? getLibraryPosts, {
    enabled: list !== undefined,
  });
  return list && data && new Set(data.map(({ id }) => id));
}

export const useLibraryPitches = (profileId?: Id) =>
  useLibrary(LIBRARY_QUERY_KEYS.pitches, getLibraryPitches, { profileId });
