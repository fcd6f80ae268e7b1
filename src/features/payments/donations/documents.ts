export const INITIATE_DONATION_MUTATION = /* GraphQL */ `
  mutation InitiateDonation($input: InitiateDonationInput!) {
    initiateDonation(input: $input) {
      paymentId
      transactionId
      checkoutUrl
    }
  }
`;

export const CREATE_DONATION_LINK_MUTATION = /* GraphQL */ `
  mutation CreateDonationLink($artistProfileId: ID!) {
    createDonationLink(artistProfileId: $artistProfileId)
  }
`;
