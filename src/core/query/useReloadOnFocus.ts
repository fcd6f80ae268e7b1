import { type QueryKey, type UseQueryOptions, type UseQueryResult, useQuery } from '@tanstack/react-query';
import { create } from 'zustand';
import { useOnLook } from '#/core/navigation/inFront';

const useNews = create(() => ({ pressedAt: 0 }));

/** For a press on news: its page may be known already, as it was before. */
export const reloadWhatIsLookedAt = () => useNews.setState({ pressedAt: Date.now() });

/** What is older may have changed, however long it counts as fresh. */
const NEW_MS = 60_000;

/**
 * For what others change, too: it is asked for again whenever its screen, its bottom tab or the app comes back to the
 * front. What is new is left alone for as long as the query calls it fresh, unless news of it has been pressed since.
 */
export function useReloadOnFocus<
  Query extends Pick<UseQueryResult, 'isEnabled' | 'isStale' | 'dataUpdatedAt' | 'refetch'>,
>(query: Query, newMs = NEW_MS): Query {
  const { pressedAt } = useNews();
  useOnLook(() => {
    const { dataUpdatedAt } = query;
    // An answer from the future came before the phone's clock was set back.
    const isOld = query.isStale || dataUpdatedAt < pressedAt || Math.abs(Date.now() - dataUpdatedAt) > newMs;
    if (query.isEnabled && isOld) void query.refetch({ cancelRefetch: false });
  }, pressedAt);
  return query;
}

/** `useQuery` for what others change, too: see `useReloadOnFocus`. */
export function useLiveQuery<Answer, Selected = Answer, Key extends QueryKey = QueryKey>(
  options: UseQueryOptions<Answer, Error, Selected, Key>,
  newMs?: number,
): UseQueryResult<Selected> {
  const query = useQuery(options);
  useReloadOnFocus(query, newMs);
  return query;
}
