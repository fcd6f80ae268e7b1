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
