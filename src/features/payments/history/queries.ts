import { skipToken, useQuery } from '@tanstack/react-query';
import { useSession } from '#/core/session/sessionStore';
import { PAYMENT_HISTORY_QUERY_KEYS } from './records';
import { getPaymentHistory } from './service';

const FRESH_MS = 30_000;
const LENGTH = 50;

export function usePaymentHistory() {
  const { isAuthenticated, user } = useSession();
  return useQuery({
    queryKey: PAYMENT_HISTORY_QUERY_KEYS.list(user?.id ?? null, LENGTH),
    queryFn: isAuthenticated ? () => getPaymentHistory(LENGTH) : skipToken,
    staleTime: FRESH_MS,
  });
}
