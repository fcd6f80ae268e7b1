import { graphqlRequest } from '#/core/api/graphql';
import { sortByCreatedAtDesc, withIsoTimes } from '#/core/dates/createdAt';
import { GET_SONGS_BY_ARTIST_QUERY } from './documents';
import type { Song } from './records';

/** Newest first. */
export async function getSongsByArtist(profileId: string, userId?: string | null): Promise<Song[]> {
  const variables = userId ? { profileId, userId } : { profileId };
  const { getSongsByArtist: songs } = await graphqlRequest(GET_SONGS_BY_ARTIST_QUERY, variables);
  return sortByCreatedAtDesc((songs ?? []).map(withIsoTimes), ({ createdAt }) => createdAt);
}
