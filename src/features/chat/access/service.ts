import { graphqlRequest } from '#/core/api/graphql';
import { GET_DM_ACCESS_QUERY, INITIATE_DM_BUNDLE_PURCHASE_MUTATION } from './documents';
import type { DmAccessStatus, DmBundlePurchase } from './records';

/** Fails with `DM_INVALID_ARTIST` for whoever is no artist. */
export async function getDmAccess(artistProfileId: string): Promise<DmAccessStatus> {
  return (await graphqlRequest(GET_DM_ACCESS_QUERY, { artistProfileId })).getDmAccess;
}

/** Charges the card, or answers with an invoice when there is none. */
export async function buyDmBundle(bundleId: string, paymentMethodId?: string): Promise<DmBundlePurchase> {
  const invoice = !paymentMethodId;
  const variables = { bundleId, paymentMethodId: paymentMethodId || undefined, invoice };
  return (await graphqlRequest(INITIATE_DM_BUNDLE_PURCHASE_MUTATION, variables)).initiateDmBundlePurchase;
}
