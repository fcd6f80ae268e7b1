import type { QueryKey } from '@tanstack/react-query';
import { QUERY_KEYS } from '#/core/constants/queryKeys';
import { freshFor, queryClient } from '#/core/query/queryClient';
import { GET_GENRES_QUERY_KEY } from '#/features/accounts/genres/records';
import { ARTIST_QUERY_KEYS } from '#/features/people/artists/records';
import { PLEDGE_QUERY_KEYS } from '#/features/pledges/records';
import {
  CURRENT_COMPETITIONS_QUERY_KEY,
  RECENT_RELEASED_ALBUMS_QUERY_KEY,
  RECOMMENDED_VIDEOS_QUERY_KEY,
  TRENDING_TRACKS_QUERY_KEYS,
} from '../records';

/** What the page shows. */
const SHOWN: readonly QueryKey[] = [
  TRENDING_TRACKS_QUERY_KEYS.all,
  ARTIST_QUERY_KEYS.trending,
  ARTIST_QUERY_KEYS.unfollowed,
  ARTIST_QUERY_KEYS.followed,
  RECENT_RELEASED_ALBUMS_QUERY_KEY,
  PLEDGE_QUERY_KEYS.top,
  [QUERY_KEYS.EVENTS, 'nearby'],
  RECOMMENDED_VIDEOS_QUERY_KEY,
  CURRENT_COMPETITIONS_QUERY_KEY,
  GET_GENRES_QUERY_KEY,
];

/** Nothing counts as fresh any more; what isn't shown here is asked for by the screen that needs it. */
export async function refreshExplore(): Promise<void> {
  await queryClient.invalidateQueries({ refetchType: 'none' });
  await Promise.all(SHOWN.map((queryKey) => queryClient.refetchQueries({ queryKey, type: 'active' })));
}

/** The page stays while other tabs and screens are shown: whoever comes back sees what is true now. */
export async function refreshStaleExplore(): Promise<void> {
  await Promise.all(
    SHOWN.map((queryKey) =>
      queryClient.refetchQueries(
        // The filter "stale" goes by timers, which stand still while the app is away.
        { queryKey, type: 'active', predicate: (query) => query.isStaleByTime(freshFor(query)) },
        { cancelRefetch: false },
      ),
    ),
  );
}
