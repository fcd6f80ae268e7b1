import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { create } from 'zustand';
import { useIsLookedAt } from '#/core/navigation/inFront';

const useNews = create(() => ({ presses: 0 }));

/** For a press on news: its page may be on show already, with what was known before. */
export const reloadWhatIsLookedAt = () => useNews.setState(({ presses }) => ({ presses: presses + 1 }));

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
  const { presses } = useNews();
  const reload = useEffectEvent(() => {
    const isOld = query.isStale || Date.now() - query.dataUpdatedAt > NEW_MS;
    if (query.isEnabled && isOld) void query.refetch({ cancelRefetch: false });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each press asks again.
  useEffect(() => {
    if (isLookedAt) reload();
  }, [isLookedAt, presses]);
  return query;
}
