import type { UseInfiniteQueryResult } from '@tanstack/react-query';

type Pages = Pick<
  UseInfiniteQueryResult,
  'hasNextPage' | 'isFetchingNextPage' | 'isFetching' | 'refetch' | 'fetchNextPage'
>;

/** For the end of a list. It can be called at any time, also while something is being fetched. */
export async function fetchNextPage(list: Pages): Promise<void> {
  if (!list.hasNextPage || list.isFetchingNextPage) return;
  // A refresh under way would be cut off: the next page comes after it.
  if (list.isFetching) await list.refetch({ cancelRefetch: false });
  await list.fetchNextPage({ cancelRefetch: false });
}
