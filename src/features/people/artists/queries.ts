import { skipToken, useQuery } from '@tanstack/react-query';
import { useSession } from '#/core/session/sessionStore';
import { ARTIST_QUERY_KEYS } from './records';
import { getTrendingArtists } from './service';

export function useTrendingArtists(limit?: number) {
  const { isAuthenticated } = useSession();
  return useQuery({
    queryKey: [...ARTIST_QUERY_KEYS.trending, limit ?? null],
    queryFn: isAuthenticated ? () => getTrendingArtists(limit) : skipToken,
  });
}
