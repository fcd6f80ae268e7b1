import { graphqlRequest } from '#/core/api/graphql';
import { queryClient } from '#/core/query/queryClient';
import { AUTH_ROLES } from '#/core/session/roles';
import { getProfile } from '#/features/profiles/service';
import { ARTIST_QUERY_KEYS } from '../artists/records';
import { getArtistList, getTrendingArtists } from '../artists/service';
import { GET_ACTIVE_PITCHES_QUERY } from './documents';

/**
 * What somebody's profile is for: "artist", "brand" … Where it doesn't say so, an artist is in a list of artists, and a
 * brand has pitches. News may name an artist's account in place of the profile. Empty when nobody knows.
 */
export async function findRole(profileId: string): Promise<string> {
  const profile = await getProfile(profileId).catch(() => null);
  if (profile?.category) return profile.category;
  const [artists, trending, pitches] = await Promise.all([
    queryClient.fetchQuery({ queryKey: ARTIST_QUERY_KEYS.list, queryFn: getArtistList }).catch(() => []),
    queryClient
      .fetchQuery({ queryKey: [...ARTIST_QUERY_KEYS.trending, null], queryFn: () => getTrendingArtists() })
      .catch(() => []),
    getActivePitches(profileId).catch(() => []),
  ]);
  const isListed = artists.some(({ id }) => id === profileId);
  if (isListed || trending.some(({ userId }) => userId === profileId)) return AUTH_ROLES.ARTIST;
  return pitches.length > 0 ? AUTH_ROLES.BRAND : '';
}

const getActivePitches = async (b2bProfileId: string) =>
  (await graphqlRequest(GET_ACTIVE_PITCHES_QUERY, { b2bProfileId })).getBrandPitchesByProfileId;
