import { skipToken, useQuery } from '@tanstack/react-query';
import { askForDmAccess } from './charges';

const INTERVAL_MS = 3000;

/** Whether the viewer may write to this artist, as it is now: nothing is kept from an earlier visit. */
export function useDmAccessStatus(artistId: string, { isAwaited }: { isAwaited: boolean }) {
  return useQuery({
    queryKey: ['dm-access', artistId],
    queryFn: artistId ? () => askForDmAccess(artistId) : skipToken,
    gcTime: 0,
    retry: false,
    refetchInterval: ({ state }) => isAwaited && !state.data?.canSend && INTERVAL_MS,
  });
}
