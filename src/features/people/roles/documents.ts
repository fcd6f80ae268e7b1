export const GET_ACTIVE_PITCHES_QUERY = /* GraphQL */ `
  query GetActivePitches($b2bProfileId: ID!) {
    getBrandPitchesByProfileId(b2bProfileId: $b2bProfileId, filter: ACTIVE) {
      id
    }
  }
`;
