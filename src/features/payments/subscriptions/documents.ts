export const MY_ARTIST_SUBSCRIPTIONS_QUERY = /* GraphQL */ `
  query MyArtistSubscriptions {
    myArtistSubscriptions {
      id
      artistProfileId
      artistName
      artistUsername
      artistPicture
      isFree
      isPaid
      status
      message
      cancelAtPeriodEnd
      periodStart
      periodEnd
      paidThrough
      hasAccess
      invoiceUrl
    }
  }
`;

export const SUBSCRIBE_TO_ARTIST_MUTATION = /* GraphQL */ `
  mutation SubscribeToArtist($artistProfileId: ID!, $requestId: ID) {
    subscribeToArtist(artistProfileId: $artistProfileId, requestId: $requestId) {
      id
      artistProfileId
      isFree
      isPaid
      status
      message
      cancelAtPeriodEnd
      periodStart
      periodEnd
      paidThrough
      hasAccess
      invoiceUrl
      clientSecret
    }
  }
`;

export const UNSUBSCRIBE_FROM_ARTIST_MUTATION = /* GraphQL */ `
  mutation UnsubscribeFromArtist($artistProfileId: ID!) {
    unsubscribeFromArtist(artistProfileId: $artistProfileId) {
      id
      artistProfileId
      isFree
      isPaid
      status
      message
      cancelAtPeriodEnd
      periodStart
      periodEnd
      paidThrough
      hasAccess
    }
  }
`;

export const GET_ARTIST_SUBSCRIBERS_QUERY = /* GraphQL */ `
  query GetArtistSubscribers($artistProfileId: ID!, $search: String) {
    getArtistSubscribers(artistProfileId: $artistProfileId, search: $search) {
      success
      subscribers {
        userName
        fullName
        avatar
      }
    }
  }
`;

export const GET_ARTIST_SUBSCRIPTION_PRICE_QUERY = /* GraphQL */ `
  query GetArtistSubscriptionPrice($profileId: ID!) {
    getArtistSubscriptionPrice(profileId: $profileId) {
      success
      message
      subscriptionPrice {
        id
        profileId
        amount
        currency
        isActive
        createdAt
        updatedAt
      }
    }
  }
`;

export const UPDATE_ARTIST_SUBSCRIPTION_PRICE_MUTATION = /* GraphQL */ `
  mutation UpdateArtistSubscriptionPrice($input: UpdateArtistSubscriptionPriceInput!) {
    updateArtistSubscriptionPrice(input: $input) {
      success
      message
      subscriptionPrice {
        id
        profileId
        amount
        currency
        isActive
        createdAt
        updatedAt
      }
    }
  }
`;
