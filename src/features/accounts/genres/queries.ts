import { skipToken, useQuery } from '@tanstack/react-query';
import { untilItHasCome } from '#/core/query/pauses';
import { useSession } from '#/core/session/sessionStore';
import { GET_GENRES_QUERY_KEY } from './records';
import { getGenres } from './service';

/** The platform's genres, in the server's order. */
export function useGenres() {
  const { isAuthenticated } = useSession();
  return useQuery({
    queryKey: GET_GENRES_QUERY_KEY,
    queryFn: isAuthenticated ? getGenres : skipToken,
    // Nobody gets past the genre step without the list, and no screen has a button to ask for it again.
    refetchInterval: untilItHasCome,
  });
}
