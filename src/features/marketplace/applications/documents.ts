/**
 * The GraphQL texts for reading applications, from the brand's side and the artist's, and for
 * moving them along. This one returns a bare list with no page information, so a caller must tell
 * from the rows themselves where to continue and when to stop. The queries name similar things
 * differently, so their results cannot be swapped without mapping.
 */
export const GET_PITCH_APPLICATIONS_QUERY = /* GraphQL */ `
  query GetPitchApplications($pitchId: ID, $status: String!, $limit: Int, $cursor: String) {
    getPitchApplications(pitchId: $pitchId, status: $status, limit: $limit, cursor: $cursor) {
      id
      artistName
      artistProfileImage
      pitchName
      submittedAt
      status
    }
  }
`;

/**
 * The artist's picture is `artistAvatar` here and `artistProfileImage` in the list above. Answers,
 * attachments and the invitation deadline are requested only here, not for the rows.
 */
export const GET_PITCH_APPLICATION_DETAILS_QUERY = /* GraphQL */ `
  query GetPitchApplicationDetails($applicationId: ID!) {
    getPitchApplicationDetails(applicationId: $applicationId) {
      id
      pitchId
      artistName
      artistAvatar
      artistProfileId
      artistUserId
      artistProfileUrl
      isVerified
      artistUsername
      address
      status
      submittedAt
      updatedAt
      pitchName
      brandName
      brandImage
      pitchImage
      honorarium
      honorariumAmount
      honorariumCurrency
      questions {
        id
        question
        answer
      }
      attachments
      invitationDeadline
    }
  }
`;

/**
 * Selected by the artist's profile, not by pitch. It takes no limit or cursor, so there is no
 * paging to ask for.
 */
export const GET_ARTIST_APPLICATIONS_QUERY = /* GraphQL */ `
  query GetArtistApplications($profileId: ID!, $filter: ApplicationFilter) {
    getArtistApplications(profileId: $profileId, filter: $filter) {
      id
      status
      pitchId
      pitchTitle
      coverImage
      endAt
      invitationDeadline
      brandFullName
      createdAt
      updatedAt
    }
  }
`;

/**
 * The only mutation here that asks for an `applicationId`, as the application does not exist
 * before it.
 */
export const APPLY_TO_PITCH_MUTATION = /* GraphQL */ `
  mutation ApplyToPitch($input: ApplyToPitchInput!) {
    applyToPitch(input: $input) {
      success
      message
      applicationId
    }
  }
`;

export const SHORTLIST_APPLICATION_MUTATION = /* GraphQL */ `
  mutation ShortlistApplication($input: ApplicationActionInput!) {
    shortlistApplication(input: $input) {
      success
      message
    }
  }
`;

export const REJECT_APPLICATION_MUTATION = /* GraphQL */ `
  mutation RejectApplication($input: ApplicationActionInput!) {
    rejectApplication(input: $input) {
      success
      message
    }
  }
`;

/**
 * Has an input type of its own, because an invitation also carries `invitationDeadline`.
 * Shortlisting, rejecting and completing share `ApplicationActionInput`.
 */
export const SEND_INVITATION_MUTATION = /* GraphQL */ `
  mutation SendInvitation($input: SendInvitationInput!) {
    sendInvitation(input: $input) {
      success
      message
    }
  }
`;

export const COMPLETE_APPLICATION_MUTATION = /* GraphQL */ `
  mutation CompleteApplication($input: ApplicationActionInput!) {
    completeApplication(input: $input) {
      success
      message
    }
  }
`;

export const RESPOND_TO_INVITATION_MUTATION = /* GraphQL */ `
  mutation RespondToInvitation($input: RespondToInvitationInput!) {
    respondToInvitation(input: $input) {
      success
      message
    }
  }
`;
