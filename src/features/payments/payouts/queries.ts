/*
 * Reads the payout figures and the earlier requests through React Query, for signed-in artists
 * only. Both hooks pass their query through useReloadOnFocus, and screens that use the same hook
 * share one cache entry.
 */
import { skipToken, useQuery } from '@tanstack/react-query';
import { useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { isArtistRole } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { PAYOUT_QUERY_KEYS } from './records';
import { getPayoutOverview, getPayoutRequests } from './service';

export function usePayoutOverview() {
  const { isAuthenticated, user } = useSession();
  // The user's id is part of the key, so one account's figures aren't shown to the next. For
  // anybody but an artist, skipToken keeps the request from being sent.
  const query = useQuery({
    queryKey: PAYOUT_QUERY_KEYS.overview(user?.id),
    queryFn: isAuthenticated && isArtistRole(user?.role) ? getPayoutOverview : skipToken,
  });
  return useReloadOnFocus(query);
}

export function usePayoutRequests() {
  const { isAuthenticated, user } = useSession();
  const query = useQuery({
    queryKey: PAYOUT_QUERY_KEYS.requests(user?.id),
    queryFn: isAuthenticated && isArtistRole(user?.role) ? getPayoutRequests : skipToken,
  });
  return useReloadOnFocus(query);
}
