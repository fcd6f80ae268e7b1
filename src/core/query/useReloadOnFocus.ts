import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { useIsLookedAt } from '#/core/navigation/inFront';

/** What is older may have changed, however long it counts as fresh. */
const NEW_MS = 60_000;

/**
 * For what others change, too: it is asked for again whenever its screen, its bottom tab or the app comes back to the
 * front. What is new is left alone for as long as the query calls it fresh.
 */
export function useReloadOnFocus<
  Query extends Pick<UseQueryResult, 'isEnabled' | 'isStale' | 'dataUpdatedAt' | 'refetch'>,
>(query: Query): Query {
  const isLookedAt = useIsLookedAt();
  const reload = useEffectEvent(() => {
    const isOld = query.isStale || Date.now() - query.dataUpdatedAt > NEW_MS;
    if (query.isEnabled && isOld) void query.refetch({ cancelRefetch: false });
  });
  useEffect(() => {
    if (isLookedAt) reload();
  }, [isLookedAt]);
  return query;
}
