export const DELETE_COMPETITION_MUTATION = /* GraphQL */ `
  mutation DeleteCompetition($competitionId: ID!, $profileId: ID!) {
    deleteCompetition(competitionId: $competitionId, profileId: $profileId) {
      success
      message
    }
  }
`;
