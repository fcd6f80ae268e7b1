import { skipToken, useQuery } from '@tanstack/react-query';
import { useSession } from '#/core/session/sessionStore';
import { LIBRARY_QUERY_KEYS } from './records';
import { getLibraryPitches, getMyLibraryCounts } from './service';

/** The viewer's own profile where none is named. An empty id asks for nothing. */
function useLibraryId(profileId: string | null | undefined): string | null {
  const { user, isAuthenticated } = useSession();
  return (isAuthenticated && (profileId ?? user?.profileId)) || null;
}

export function useMyLibraryCounts(profileId?: string | null) {
  const id = useLibraryId(profileId);
  return useQuery({
    queryKey: LIBRARY_QUERY_KEYS.counts(id),
    queryFn: id ? () => getMyLibraryCounts(id) : skipToken,
  });
}

export function useLibraryPitches(profileId?: string | null) {
  const id = useLibraryId(profileId);
  return useQuery({
    queryKey: LIBRARY_QUERY_KEYS.pitches(id),
    queryFn: id ? () => getLibraryPitches(id) : skipToken,
  });
}
