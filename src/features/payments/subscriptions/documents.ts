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
