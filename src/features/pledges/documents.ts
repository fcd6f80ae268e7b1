export const GET_PLEDGES_BY_FAN_QUERY = /* GraphQL */ `
  query GetPledgesByFanProfileId($fanProfileId: ID!) {
    getPledgesByFanProfileId(fanProfileId: $fanProfileId) {
      id
      artistProfileId
      fanProfileId
      title
      endDate
      targetAmount
      pledgedAmount
      artistPicture
      fanUsername
      fanPicture
      coverImage
    }
  }
`;

export const GET_PLEDGE_BY_ID_QUERY = /* GraphQL */ `
  query GetPledgeById($pledgeId: ID!) {
    getPledgeById(pledgeId: $pledgeId) {
      id
      title
      description
      targetAmount
      pledgedAmount
      currency
      endDate
      location
      artistProfileId
      fanProfileId
      status
      artistPicture
      fanUsername
      fanPicture
      coverImage
      createdAt
      updatedAt
    }
  }
`;

export const GET_TOP_PLEDGES_QUERY = /* GraphQL */ `
  query GetTopPledges {
    getTopPledges {
      id
      title
      endDate
      targetAmount
      pledgedAmount
      fanUsername
      coverImage
    }
  }
`;

export const GET_PLEDGE_CONTRIBUTORS_QUERY = /* GraphQL */ `
  query GetPledgeContributors($pledgeId: ID!, $search: String) {
    getPledgeContributors(pledgeId: $pledgeId, search: $search) {
      profileId
      username
      name
      avatar
    }
  }
`;

export const CREATE_PLEDGE_MUTATION = /* GraphQL */ `
  mutation CreatePledge($input: CreatePledgeInput!) {
    createPledge(input: $input) {
      success
      message
    }
  }
`;

export const UPDATE_PLEDGE_MUTATION = /* GraphQL */ `
  mutation UpdatePledge($pledgeId: ID!, $fanProfileId: ID!, $input: UpdatePledgeInput!) {
    updatePledge(pledgeId: $pledgeId, fanProfileId: $fanProfileId, input: $input) {
      success
      message
    }
  }
`;

export const CREATE_PLEDGE_CONTRIBUTION_MUTATION = /* GraphQL */ `
  mutation CreatePledgeContribution(
    $pledgeId: ID!
    $profileId: ID!
    $input: CreatePledgeContributionInput!
  ) {
    createPledgeContribution(pledgeId: $pledgeId, profileId: $profileId, input: $input) {
      success
      message
    }
  }
`;

export const DELETE_PLEDGE_MUTATION = /* GraphQL */ `
  mutation DeletePledge($pledgeId: ID!, $fanProfileId: ID!) {
    deletePledge(pledgeId: $pledgeId, fanProfileId: $fanProfileId) {
      success
      message
    }
  }
`;
