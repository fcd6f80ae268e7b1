import { graphqlRequest } from '#/core/api/graphql';
import { GET_GENRES_QUERY } from './documents';
import type { Genre } from './records';

export async function getGenres(): Promise<Genre[]> {
  return (await graphqlRequest(GET_GENRES_QUERY)).getGenres;
}
