import type { UseQueryResult } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

/** For what others change, too: it is asked for again whenever somebody comes back to the screen. */
export function useReloadOnFocus<Query extends Pick<UseQueryResult, 'isEnabled' | 'refetch'>>(
  query: Query,
): Query {
  const isFocused = useIsFocused();
  const reload = useEffectEvent(() => {
    if (query.isEnabled) void query.refetch({ cancelRefetch: false });
  });
  useEffect(() => {
    if (isFocused) reload();
  }, [isFocused]);
  return query;
}
