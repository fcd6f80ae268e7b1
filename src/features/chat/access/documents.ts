export const GET_DM_ACCESS_QUERY = /* GraphQL */ `
  query GetDmAccess($artistProfileId: ID!) {
    getDmAccess(artistProfileId: $artistProfileId) {
      bundles {
        id
        name
        messageCount
        price
        currency
      }
      remainingCredits
      requiresPayment
      canSend
      hasPurchased
    }
  }
`;
