import { graphqlRequest } from '#/core/api/graphql';
import { GET_COMPETITION_LIST_QUERY } from './documents';
import type { CompetitionSummary } from './records';

export async function getCompetitionList(profileId: string): Promise<CompetitionSummary[]> {
  return (await graphqlRequest(GET_COMPETITION_LIST_QUERY, { profileId })).getCompetitionList ?? [];
}
