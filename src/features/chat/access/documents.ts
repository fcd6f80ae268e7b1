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

export const INITIATE_DM_BUNDLE_PURCHASE_MUTATION = /* GraphQL */ `
  mutation InitiateDmBundlePurchase($bundleId: ID!, $paymentMethodId: ID, $invoice: Boolean) {
    initiateDmBundlePurchase(bundleId: $bundleId, paymentMethodId: $paymentMethodId, invoice: $invoice) {
      paymentId
      transactionId
      checkoutUrl
      invoiceUrl
      status
    }
  }
`;
