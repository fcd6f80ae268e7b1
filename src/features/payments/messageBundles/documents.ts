export const GET_ARTIST_MESSAGE_BUNDLES_QUERY = /* GraphQL */ `
  query GetArtistMessageBundles($profileId: ID!) {
    getArtistMessageBundles(profileId: $profileId) {
      success
      message
      bundles {
        id
        profileId
        name
        messageCount
        price
        currency
        isActive
      }
    }
  }
`;

export const UPDATE_ARTIST_MESSAGE_BUNDLES_MUTATION = /* GraphQL */ `
  mutation UpdateArtistMessageBundles($input: UpdateArtistMessageBundlesInput!) {
    updateArtistMessageBundles(input: $input) {
      success
      message
      bundles {
        id
        name
        messageCount
        price
        currency
        isActive
      }
    }
  }
`;
