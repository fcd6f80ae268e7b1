import { graphqlRequest } from '#/core/api/graphql';
import type { ApiGetOpenPitchesQueryVariables } from '#/core/api/operations.generated';
import { requireSuccess } from '#/core/api/requireSuccess';
import {
  CLOSE_PITCH_MUTATION,
  CREATE_PITCH_MUTATION,
  DELETE_PITCH_MUTATION,
  GET_BRAND_PITCH_STATS_QUERY,
  GET_BRAND_PITCHES_BY_PROFILE_ID_QUERY,
  GET_OPEN_PITCHES_QUERY,
  GET_PITCH_BY_ID_QUERY,
  GET_PITCH_QUESTIONS_QUERY,
  UPDATE_PITCH_MUTATION,
} from './documents';
import type {
  BrandPitchFilter,
  BrandPitchStats,
  CreatePitchInput,
  OpenPitch,
  PitchDetail,
  PitchQuestion,
  PitchSummary,
  UpdatePitchInput,
} from './records';

/** Some servers list a pitch twice. */
const onceEach = <Row extends { id: string }>(rows: readonly Row[]): Row[] => [
  ...new Map(rows.map((row) => [row.id, row])).values(),
];

/** Of all brands. The profile is the viewer's. */
export async function getOpenPitches(asked: ApiGetOpenPitchesQueryVariables): Promise<OpenPitch[]> {
  const knownAt = Date.now();
  const { getOpenPitches: rows } = await graphqlRequest(GET_OPEN_PITCHES_QUERY, asked);
  return onceEach(rows).map((row) => ({ ...row, knownAt }));
}

export async function getBrandPitchesByProfileId(
  b2bProfileId: string,
  filter: BrandPitchFilter,
): Promise<PitchSummary[]> {
  const answer = await graphqlRequest(GET_BRAND_PITCHES_BY_PROFILE_ID_QUERY, { b2bProfileId, filter });
  return onceEach(answer.getBrandPitchesByProfileId);
}

/** Null when it is gone. With the viewer's profile, the answer tells whether the pitch is the viewer's own. */
export async function getPitchById(pitchId: string, profileId?: string | null): Promise<PitchDetail | null> {
  const asked = { pitchId, ...(profileId && { profileId }) };
  return (await graphqlRequest(GET_PITCH_BY_ID_QUERY, asked)).getPitchById ?? null;
}

/** Of the viewer's own brand. No answer means that there is nothing to count. */
export async function getBrandPitchStats(b2bProfileId: string): Promise<BrandPitchStats> {
  const { getBrandPitchStats: stats } = await graphqlRequest(GET_BRAND_PITCH_STATS_QUERY, { b2bProfileId });
  return stats ?? { totalActivePitches: 0, totalApplications: 0, totalShortlisted: 0 };
}

export async function getPitchQuestions(pitchId: string): Promise<PitchQuestion[]> {
  return (await graphqlRequest(GET_PITCH_QUESTIONS_QUERY, { pitchId })).getPitchQuestions;
}

export async function createPitch(input: CreatePitchInput): Promise<void> {
  requireSuccess((await graphqlRequest(CREATE_PITCH_MUTATION, { input })).createPitch);
}

/** The whole pitch: what is missing is taken away. Only cover and deadline then stay. */
export async function updatePitch(input: UpdatePitchInput): Promise<void> {
  requireSuccess((await graphqlRequest(UPDATE_PITCH_MUTATION, { input })).updatePitch);
}

/** With all its applications. */
export async function deletePitch(pitchId: string): Promise<void> {
  requireSuccess((await graphqlRequest(DELETE_PITCH_MUTATION, { input: { pitchId } })).deletePitch);
}

/** It takes no more applications. */
export async function closePitch(pitchId: string): Promise<void> {
  requireSuccess((await graphqlRequest(CLOSE_PITCH_MUTATION, { input: { pitchId } })).closePitch);
}
