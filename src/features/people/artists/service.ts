import { graphqlRequest } from '#/core/api/graphql';
import { GET_TRENDING_ARTISTS_QUERY } from './documents';
import type { TrendingArtist } from './records';

/** All of them without a limit. */
export async function getTrendingArtists(limit?: number): Promise<TrendingArtist[]> {
  const { getTrendingArtists: artists } = await graphqlRequest(GET_TRENDING_ARTISTS_QUERY, { limit });
  return artists;
}
