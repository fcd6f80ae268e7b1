import { keepPreviousData, skipToken, useQuery } from '@tanstack/react-query';
import { graphqlRequest } from '#/core/api/graphql';
import { useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { useDebounce } from '#/core/search/useDebounce';
import { useIsOutdated } from '#/core/search/useIsOutdated';
import { useSession } from '#/core/session/sessionStore';
import { SEARCH_QUERY } from './documents';
import { mapSearchResultsToItems } from './mappers';
import { SEARCH_QUERY_KEYS, type SearchResponse } from './records';

const LIMIT = 20;

const NOTHING: SearchResponse = { artists: [], songs: [], videos: [], albums: [], posts: [], events: [] };

async function searchContent(query: string): Promise<SearchResponse> {
  return (await graphqlRequest(SEARCH_QUERY, { input: { query, limit: LIMIT } })).search ?? NOTHING;
}

/** Searches once typing pauses. Until the answer has come, that to the text before stays. */
export function useSearchResults(typed: string) {
  const { isAuthenticated } = useSession();
  const text = typed.trim();
  const sought = useDebounce(text);
  const search = useQuery({
    queryKey: SEARCH_QUERY_KEYS.query(sought, LIMIT),
    queryFn: isAuthenticated && sought ? () => searchContent(sought) : skipToken,
    // An emptied field forgets the answer before.
    initialData: sought ? undefined : NOTHING,
    placeholderData: keepPreviousData,
  });
  const { data, isError, isFetching, refetch } = useReloadOnFocus(search);
  const isWaiting = text !== '' && text !== sought;

  return {
    results: text && data ? mapSearchResultsToItems(data) : [],
    isSearching: isWaiting || (sought !== '' && isFetching),
    isOutdated: useIsOutdated(search),
    hasFailed: !isWaiting && isError && !data,
    tryAgain: refetch,
  };
}
