export const GET_OPEN_PITCHES_QUERY = /* GraphQL */ `
  query GetOpenPitches($profileId: ID!, $category: String, $searchTitle: String) {
    getOpenPitches(profileId: $profileId, category: $category, searchTitle: $searchTitle) {
      id
      brandName
      title
      honorariumAmount
      honorariumCurrency
      endAt
      category
      coverImage
      isBookmarked
    }
  }
`;

export const GET_BRAND_PITCHES_BY_PROFILE_ID_QUERY = /* GraphQL */ `
  query GetBrandPitchesByProfileId($b2bProfileId: ID!, $filter: BrandPitchFilter) {
    getBrandPitchesByProfileId(b2bProfileId: $b2bProfileId, filter: $filter) {
      id
      brandName
      title
      honorariumAmount
      honorariumCurrency
      endAt
      category
      coverImage
    }
  }
`;

export const GET_PITCH_BY_ID_QUERY = /* GraphQL */ `
  query GetPitchById($pitchId: ID!, $profileId: ID) {
    getPitchById(pitchId: $pitchId, profileId: $profileId) {
      brandFullName
      profileId
      profileImage
      brandUsername
      pitchCoverImage
      pitchTitle
      category
      honorariumAmount
      honorariumCurrency
      endAt
      applicationCount
      shortlistedApplicationCount
      description
      isOwner
    }
  }
`;

export const GET_BRAND_PITCH_STATS_QUERY = /* GraphQL */ `
  query GetBrandPitchStats($b2bProfileId: ID!) {
    getBrandPitchStats(b2bProfileId: $b2bProfileId) {
      totalActivePitches
      totalApplications
      totalShortlisted
    }
  }
`;

export const GET_PITCH_QUESTIONS_QUERY = /* GraphQL */ `
  query GetPitchQuestions($pitchId: ID!) {
    getPitchQuestions(pitchId: $pitchId) {
      id
      question
      required
    }
  }
`;

export const CREATE_PITCH_MUTATION = /* GraphQL */ `
  mutation CreatePitch($input: CreatePitchInput!) {
    createPitch(input: $input) {
      success
      message
      pitchId
    }
  }
`;

export const UPDATE_PITCH_MUTATION = /* GraphQL */ `
  mutation UpdatePitch($input: UpdatePitchInput!) {
    updatePitch(input: $input) {
      success
      message
      pitchId
    }
  }
`;

export const DELETE_PITCH_MUTATION = /* GraphQL */ `
  mutation DeletePitch($input: PitchActionInput!) {
    deletePitch(input: $input) {
      success
      message
    }
  }
`;

export const CLOSE_PITCH_MUTATION = /* GraphQL */ `
  mutation ClosePitch($input: PitchActionInput!) {
    closePitch(input: $input) {
      success
      message
    }
  }
`;
