import { graphqlRequest } from '#/core/api/graphql';
import { GET_DM_ACCESS_QUERY } from './documents';
import type { DmAccessStatus } from './records';

/** Fails with `DM_INVALID_ARTIST` for whoever is no artist. */
export async function getDmAccess(artistProfileId: string): Promise<DmAccessStatus> {
  return (await graphqlRequest(GET_DM_ACCESS_QUERY, { artistProfileId })).getDmAccess;
}
