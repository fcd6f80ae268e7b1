import { graphqlRequest } from '#/core/api/graphql';
import type {
  ApiCreateCompetitionMutationVariables,
  ApiCreateEntryMutationVariables,
  ApiUpdateCompetitionMutationVariables,
} from '#/core/api/operations.generated';
import { requireRecord, requireSuccess } from '#/core/api/requireSuccess';
import {
  CREATE_COMPETITION_MUTATION,
  CREATE_ENTRY_MUTATION,
  DELETE_ENTRY_MUTATION,
  GET_COMPETITION_DETAIL_QUERY,
  GET_COMPETITION_ENTRIES_QUERY,
  GET_COMPETITION_ENTRY_DETAIL_QUERY,
  GET_COMPETITION_LIST_QUERY,
  GET_COMPETITION_WINNER_QUERY,
  TOGGLE_ENTRY_CLAP_MUTATION,
  UPDATE_COMPETITION_MUTATION,
} from './documents';
import type {
  CompetitionDetail,
  CompetitionEntry,
  CompetitionEntryDetail,
  CompetitionSummary,
  CompetitionWinner,
} from './records';

export async function getCompetitionList(profileId: string): Promise<CompetitionSummary[]> {
  return (await graphqlRequest(GET_COMPETITION_LIST_QUERY, { profileId })).getCompetitionList;
}

export async function getCompetitionDetail(competitionId: string): Promise<CompetitionDetail | null> {
  return (await graphqlRequest(GET_COMPETITION_DETAIL_QUERY, { competitionId })).getCompetitionDetail ?? null;
}

/** In the order of their places. */
export async function getCompetitionEntries(competitionId: string): Promise<CompetitionEntry[]> {
  return (await graphqlRequest(GET_COMPETITION_ENTRIES_QUERY, { competitionId })).getCompetitionEntries;
}

export async function getCompetitionEntryDetail(
  competitionId: string,
  entryId: string,
): Promise<CompetitionEntryDetail | null> {
  const answer = await graphqlRequest(GET_COMPETITION_ENTRY_DETAIL_QUERY, { competitionId, entryId });
  return answer.getCompetitionEntryDetail ?? null;
}

/** Null while nobody has won. */
export async function getCompetitionWinner(competitionId: string): Promise<CompetitionWinner | null> {
  return (await graphqlRequest(GET_COMPETITION_WINNER_QUERY, { competitionId })).getCompetitionWinner ?? null;
}

/** Deleting one is `deleteContent`, as with all that artists publish. */
export async function createCompetition(
  input: ApiCreateCompetitionMutationVariables['input'],
): Promise<void> {
  const { createCompetition: answer } = await graphqlRequest(CREATE_COMPETITION_MUTATION, { input });
  requireRecord(answer);
}

/** What is absent stays, an empty text clears. */
export async function updateCompetition(
  competitionId: string,
  input: ApiUpdateCompetitionMutationVariables['input'],
): Promise<void> {
  const answer = await graphqlRequest(UPDATE_COMPETITION_MUTATION, { competitionId, input });
  requireSuccess(answer.updateCompetition);
}

export async function createEntry(input: ApiCreateEntryMutationVariables['input']): Promise<void> {
  const { success, message } = (await graphqlRequest(CREATE_ENTRY_MUTATION, { input })).createEntry;
  if (!success) throw new Error(message || 'ENTRY_CREATE_FAILED');
}

/** Without a profile's id, the server takes the one that is in use. */
export async function deleteEntry(entryId: string, profileId: string | undefined): Promise<void> {
  const variables = { entryId, profileId: profileId ?? '' };
  requireSuccess((await graphqlRequest(DELETE_ENTRY_MUTATION, variables)).deleteEntry);
}

/** Turns the clap of a profile on or off, whichever it wasn't, and answers how it is now. */
export async function toggleEntryClap(entryId: string, profileId: string) {
  const input = { entryId, profileId };
  const { toggleEntryClap: answer } = await graphqlRequest(TOGGLE_ENTRY_CLAP_MUTATION, { input });
  const { data } = requireSuccess(answer);
  return { isLiked: data?.liked ?? null, likes: data?.count ?? null };
}
