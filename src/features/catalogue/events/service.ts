import { graphqlRequest } from '#/core/api/graphql';
import { GET_EVENTS_BY_PROFILE_ID_QUERY } from './documents';
import type { ArtistEventSummary } from './records';

export async function getEventsByProfileId(artistProfileId: string): Promise<ArtistEventSummary[]> {
  const answer = await graphqlRequest(GET_EVENTS_BY_PROFILE_ID_QUERY, { artistProfileId });
  return answer.getEventsByProfileId ?? [];
}
