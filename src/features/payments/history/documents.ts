export const PAYMENT_HISTORY_QUERY = /* GraphQL */ `
  query PaymentHistory($limit: Int) {
    paymentHistory(limit: $limit) {
      id
      transactionId
      artistProfileId
      artistName
      kind
      status
      amountInCents
      currency
      paidAt
      createdAt
    }
  }
`;
