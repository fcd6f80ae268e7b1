/*
 * Sends the requests about applications and unwraps their answers for the hooks and steps that
 * call it. Whatever is read passes through `withStatus`, so that callers can compare statuses with
 * lower-case words. Whatever is changed passes its part of the answer to `requireSuccess` and
 * gives nothing back: callers learn of the outcome by whether the promise resolves or rejects.
 */
import { graphqlRequest } from '#/core/api/graphql';
import type { ApiGetPitchApplicationsQueryVariables } from '#/core/api/operations.generated';
import { requireSuccess } from '#/core/api/requireSuccess';
import {
  APPLY_TO_PITCH_MUTATION,
  COMPLETE_APPLICATION_MUTATION,
  GET_ARTIST_APPLICATIONS_QUERY,
  GET_PITCH_APPLICATION_DETAILS_QUERY,
  GET_PITCH_APPLICATIONS_QUERY,
  REJECT_APPLICATION_MUTATION,
  RESPOND_TO_INVITATION_MUTATION,
  SEND_INVITATION_MUTATION,
  SHORTLIST_APPLICATION_MUTATION,
} from './documents';
import type {
  ApplicationActionInput,
  ApplicationSection,
  ApplyToPitchInput,
  ArtistApplication,
  PitchApplicationDetails,
  PitchApplicationSummary,
  RespondToInvitationInput,
  SendInvitationInput,
} from './records';

/** To a pitch of the viewer's brand, or to all of them. The cursor is the id of the last row that is known. */
export async function getPitchApplications(
  asked: ApiGetPitchApplicationsQueryVariables,
): Promise<PitchApplicationSummary[]> {
  // `usePitchInvitedArtists` and the infinite list page by the length of this array, so no row may
  // be dropped here: a full page that came out shorter would pass for the last.
  return (await graphqlRequest(GET_PITCH_APPLICATIONS_QUERY, asked)).getPitchApplications.map(withStatus);
}

/** Null when it is gone. */
export async function getPitchApplicationDetails(
  applicationId: string,
): Promise<PitchApplicationDetails | null> {
  // A failed request rejects, while null means that the server answered without an application.
  // `takeStep` then finds no status to match.
  const answer = await graphqlRequest(GET_PITCH_APPLICATION_DETAILS_QUERY, { applicationId });
  const { getPitchApplicationDetails: details } = answer;
  return details ? withStatus(details) : null;
}

/** The viewer's own, as an artist. */
export async function getArtistApplications(
  profileId: string,
  filter: ApplicationSection,
): Promise<ArtistApplication[]> {
  const answer = await graphqlRequest(GET_ARTIST_APPLICATIONS_QUERY, { profileId, filter });
  return answer.getArtistApplications.map(withStatus);
}

/** Servers write the status in any letters: "invited", "INVITED". */
function withStatus<Application extends { status: string }>(application: Application): Application {
  // A copy, so the answer itself stays as it came. Only the letters change: "INVITED" becomes
  // "invited", and an unknown status is kept in lower case.
  return { ...application, status: application.status.toLowerCase() };
}

export async function applyToPitch(input: ApplyToPitchInput): Promise<void> {
  requireSuccess((await graphqlRequest(APPLY_TO_PITCH_MUTATION, { input })).applyToPitch);
}

export async function shortlistApplication(input: ApplicationActionInput): Promise<void> {
  requireSuccess((await graphqlRequest(SHORTLIST_APPLICATION_MUTATION, { input })).shortlistApplication);
}

export async function rejectApplication(input: ApplicationActionInput): Promise<void> {
  requireSuccess((await graphqlRequest(REJECT_APPLICATION_MUTATION, { input })).rejectApplication);
}

export async function sendInvitation(input: SendInvitationInput): Promise<void> {
  requireSuccess((await graphqlRequest(SEND_INVITATION_MUTATION, { input })).sendInvitation);
}

export async function completeApplication(input: ApplicationActionInput): Promise<void> {
  requireSuccess((await graphqlRequest(COMPLETE_APPLICATION_MUTATION, { input })).completeApplication);
}

/**
 * Covers both answers to an invitation: which of them is meant is told by the input.
 */
export async function respondToInvitation(input: RespondToInvitationInput): Promise<void> {
  requireSuccess((await graphqlRequest(RESPOND_TO_INVITATION_MUTATION, { input })).respondToInvitation);
}
