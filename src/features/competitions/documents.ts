/**
 * Holds the GraphQL texts with which competitions, entries, winners and claps are read and
 * changed. A field that is not selected here does not arrive, whatever the record types say, so
 * the two have to change together. The mutations answer with success and message, and some with
 * data as well, so the outcome is also told in the reply itself.
 */
export const GET_COMPETITION_LIST_QUERY = /* GraphQL */ `
  query GetCompetitionList($profileId: ID!) {
    getCompetitionList(profileId: $profileId) {
      id
      title
      startDate
      endDate
      isExclusive
      participants {
        profileId
        avatar
      }
    }
  }
`;

/**
 * userId and profileId name the owner, from which the entries screen completes its options menu
 * when the route did not bring them. Each entry brings only its ids and avatar, enough for a row
 * of faces.
 */
export const GET_COMPETITION_DETAIL_QUERY = /* GraphQL */ `
  query GetCompetitionDetail($competitionId: ID!) {
    getCompetitionDetail(competitionId: $competitionId) {
      id
      userId
      profileId
      title
      shortInfo
      description
      startDate
      endDate
      isExclusive
      entryMethods
      imageUrl
      videoUrl
      audioUrl
      entries {
        id
        profileId
        avatar
      }
    }
  }
`;

export const GET_COMPETITION_ENTRIES_QUERY = /* GraphQL */ `
  query GetCompetitionEntries($competitionId: ID!) {
    getCompetitionEntries(competitionId: $competitionId) {
      id
      profileId
      serialNo
      username
      fullName
      profileUrl
      clapsCount
      commentsCount
      imageUrl
      audioUrl
      videoUrl
    }
  }
`;

export const GET_COMPETITION_ENTRY_DETAIL_QUERY = /* GraphQL */ `
  query GetCompetitionEntryDetail($competitionId: ID!, $entryId: ID!) {
    getCompetitionEntryDetail(competitionId: $competitionId, entryId: $entryId) {
      id
      userId
      profileId
      competitionId
      participantName
      username
      fullName
      profileUrl
      role
      imageUrl
      audioUrl
      videoUrl
      createdAt
      clapsCount
      commentsCount
    }
  }
`;

/**
 * entryId ties the winner to one of the entries; the entries screen uses it to leave that entry
 * out of its list.
 */
export const GET_COMPETITION_WINNER_QUERY = /* GraphQL */ `
  query GetCompetitionWinner($competitionId: ID!) {
    getCompetitionWinner(competitionId: $competitionId) {
      entryId
      profileId
      name
      imageUrl
      clapsCount
      commentsCount
    }
  }
`;

export const CREATE_COMPETITION_MUTATION = /* GraphQL */ `
  mutation CreateCompetition($input: CreateCompetitionInput!) {
    createCompetition(input: $input) {
      success
      message
      data {
        id
      }
    }
  }
`;

/**
 * Unlike creation, the reply brings no data, as the caller already holds the id.
 */
export const UPDATE_COMPETITION_MUTATION = /* GraphQL */ `
  mutation UpdateCompetition($competitionId: ID!, $input: UpdateCompetitionInput!) {
    updateCompetition(competitionId: $competitionId, input: $input) {
      success
      message
    }
  }
`;

export const CREATE_ENTRY_MUTATION = /* GraphQL */ `
  mutation CreateEntry($input: CreateEntryInput!) {
    createEntry(input: $input) {
      success
      message
      data {
        id
      }
    }
  }
`;

export const DELETE_ENTRY_MUTATION = /* GraphQL */ `
  mutation DeleteEntry($entryId: ID!, $profileId: ID!) {
    deleteEntry(entryId: $entryId, profileId: $profileId) {
      success
      message
    }
  }
`;

/**
 * The reply carries liked and count, so both can be read without another query.
 */
export const TOGGLE_ENTRY_CLAP_MUTATION = /* GraphQL */ `
  mutation ToggleEntryClap($input: ToggleEntryClapInput!) {
    toggleEntryClap(input: $input) {
      success
      message
      data {
        liked
        count
      }
    }
  }
`;
