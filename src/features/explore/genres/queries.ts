import { skipToken } from '@tanstack/react-query';
import { graphqlRequest } from '#/core/api/graphql';
import { useLiveQuery } from '#/core/query/useReloadOnFocus';
import { useSession } from '#/core/session/sessionStore';
import { GET_ARTISTS_BY_GENRE_QUERY } from './documents';
import { artistsByGenreQueryKeys, type GenreArtist } from './records';

async function getArtistsByGenre(genreId: string): Promise<GenreArtist[]> {
  return (await graphqlRequest(GET_ARTISTS_BY_GENRE_QUERY, { genreId })).getArtistsByGenre ?? [];
}

export function useArtistsByGenre(genreId: string | null) {
  const { isAuthenticated } = useSession();
  return useLiveQuery({
    queryKey: artistsByGenreQueryKeys.list(genreId),
    queryFn: isAuthenticated && genreId ? () => getArtistsByGenre(genreId) : skipToken,
  });
}
