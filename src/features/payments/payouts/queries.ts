import { skipToken, useQuery } from '@tanstack/react-query';
import { isArtistRole } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { PAYOUT_QUERY_KEYS } from './records';
import { getPayoutOverview, getPayoutRequests } from './service';

export function usePayoutOverview() {
  const { isAuthenticated, user } = useSession();
  return useQuery({
    queryKey: PAYOUT_QUERY_KEYS.overview(user?.id),
    queryFn: isAuthenticated && isArtistRole(user?.role) ? getPayoutOverview : skipToken,
  });
}

export function usePayoutRequests() {
  const { isAuthenticated, user } = useSession();
  return useQuery({
    queryKey: PAYOUT_QUERY_KEYS.requests(user?.id),
    queryFn: isAuthenticated && isArtistRole(user?.role) ? getPayoutRequests : skipToken,
  });
}
