import { skipToken, useQuery } from '@tanstack/react-query';
import { useSession } from '#/core/session/sessionStore';
import { LIBRARY_QUERY_KEYS } from './records';
import { getMyLibraryCounts } from './service';

/** Without an id, of the viewer's own profile. An empty one asks for nothing. */
export function useMyLibraryCounts(profileId?: string | null) {
  const { user, isAuthenticated } = useSession();
  const id = profileId ?? user?.profileId ?? null;
  return useQuery({
    queryKey: LIBRARY_QUERY_KEYS.counts(id),
    queryFn: isAuthenticated && id ? () => getMyLibraryCounts(id) : skipToken,
  });
}
