import { graphqlRequest } from '#/core/api/graphql';
import type { ApiInitiateDonationInput } from '#/core/api/operations.generated';
import { CREATE_DONATION_LINK_MUTATION, INITIATE_DONATION_MUTATION } from './documents';

/** Answers with the page on which it is paid. */
export async function initiateDonation(input: ApiInitiateDonationInput) {
  const { initiateDonation: checkout } = await graphqlRequest(INITIATE_DONATION_MUTATION, { input });
  if (!checkout) throw new Error('Failed to initiate donation');
  return checkout;
}

/** The address of a page on which the amount is chosen. */
export async function createDonationLink(artistProfileId: string): Promise<string> {
  return (await graphqlRequest(CREATE_DONATION_LINK_MUTATION, { artistProfileId })).createDonationLink;
}
