import { graphqlRequest } from '#/core/api/graphql';
import { requireSuccess } from '#/core/api/requireSuccess';
import { requireProfileId } from '#/features/profiles/service';
import {
  CREATE_PLEDGE_CONTRIBUTION_MUTATION,
  CREATE_PLEDGE_MUTATION,
  DELETE_PLEDGE_MUTATION,
  GET_PLEDGE_BY_ID_QUERY,
  GET_PLEDGE_CONTRIBUTORS_QUERY,
  GET_PLEDGES_BY_FAN_QUERY,
  GET_TOP_PLEDGES_QUERY,
  UPDATE_PLEDGE_MUTATION,
} from './documents';
import type { FansPledge, Pledge, PledgeContributor, PledgeInput, TopPledge } from './records';

// What changes something does it as the viewer. A refusal is a failure with the server's words.

/** The viewer's own. */
export async function getPledgesByFan(): Promise<FansPledge[]> {
  const fanProfileId = await requireProfileId();
  return (await graphqlRequest(GET_PLEDGES_BY_FAN_QUERY, { fanProfileId })).getPledgesByFanProfileId;
}

export async function getTopPledges(): Promise<TopPledge[]> {
  return (await graphqlRequest(GET_TOP_PLEDGES_QUERY)).getTopPledges;
}

/** Null when it is gone. */
export async function getPledgeById(pledgeId: string): Promise<Pledge | null> {
  return (await graphqlRequest(GET_PLEDGE_BY_ID_QUERY, { pledgeId })).getPledgeById ?? null;
}

export async function getPledgeContributors(pledgeId: string, search = ''): Promise<PledgeContributor[]> {
  const sought = search.trim();
  const answer = await graphqlRequest(GET_PLEDGE_CONTRIBUTORS_QUERY, {
    pledgeId,
    ...(sought && { search: sought }),
  });
  return answer.getPledgeContributors;
}

export async function createPledge(pledge: PledgeInput): Promise<void> {
  const input = { ...pledge, fanProfileId: await requireProfileId() };
  requireSuccess((await graphqlRequest(CREATE_PLEDGE_MUTATION, { input })).createPledge);
}

export async function updatePledge(pledgeId: string, input: PledgeInput): Promise<void> {
  const fanProfileId = await requireProfileId();
  const answer = await graphqlRequest(UPDATE_PLEDGE_MUTATION, { pledgeId, fanProfileId, input });
  requireSuccess(answer.updatePledge);
}

/** Takes the place of what the viewer has said before. */
export async function contributeToPledge(pledgeId: string, amount: number): Promise<void> {
  const profileId = await requireProfileId();
  const answer = await graphqlRequest(CREATE_PLEDGE_CONTRIBUTION_MUTATION, {
    pledgeId,
    profileId,
    input: { amount },
  });
  requireSuccess(answer.createPledgeContribution);
}

export async function deletePledge(pledgeId: string): Promise<void> {
  const fanProfileId = await requireProfileId();
  requireSuccess((await graphqlRequest(DELETE_PLEDGE_MUTATION, { pledgeId, fanProfileId })).deletePledge);
}
