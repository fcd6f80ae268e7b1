/**
 * Holds the GraphQL texts that service.ts sends, with selections that determine which fields its
 * callers can read from an answer.
 */
export const MY_PAYOUT_OVERVIEW_QUERY = /* GraphQL */ `
  query MyPayoutOverview {
    myPayoutBalance {
      currency
      availableInCents
    }
    myConnectStatus {
      connected
      payoutsEnabled
      detailsSubmitted
    }
    myCommissionBps
  }
`;

export const MY_PAYOUT_REQUESTS_QUERY = /* GraphQL */ `
  query MyPayoutRequests {
    myPayoutRequests {
      id
      amountInCents
      currency
      status
      createdAt
    }
  }
`;

/**
 * The two directives are opposites, so one request runs exactly one of the fields. With
 * isDashboard true, openConnectDashboard runs and startConnectOnboarding is absent from the
 * answer.
 */
export const OPEN_PAYOUT_URL_MUTATION = /* GraphQL */ `
  mutation OpenPayoutUrl($isDashboard: Boolean!) {
    startConnectOnboarding @skip(if: $isDashboard)
    openConnectDashboard @include(if: $isDashboard)
  }
`;

export const REQUEST_PAYOUT_MUTATION = /* GraphQL */ `
  mutation RequestPayout($amountInCents: Int!, $currency: String!) {
    requestPayout(amountInCents: $amountInCents, currency: $currency) {
      id
      status
    }
  }
`;
