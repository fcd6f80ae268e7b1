/*
 * Sends the payout documents and unwraps their answers, so that callers get the records and not
 * the GraphQL envelope.
 */
import { UNEXPLAINED_MESSAGE } from '#/core/api/appError';
import { graphqlRequest } from '#/core/api/graphql';
import {
  MY_PAYOUT_OVERVIEW_QUERY,
  MY_PAYOUT_REQUESTS_QUERY,
  OPEN_PAYOUT_URL_MUTATION,
  REQUEST_PAYOUT_MUTATION,
} from './documents';
import type { PayoutOverview, PayoutRequest } from './records';

/**
 * Returned whole, as PayoutOverview is made up of the query's three top-level fields.
 */
export const getPayoutOverview = (): Promise<PayoutOverview> => graphqlRequest(MY_PAYOUT_OVERVIEW_QUERY);

export async function getPayoutRequests(): Promise<PayoutRequest[]> {
  return (await graphqlRequest(MY_PAYOUT_REQUESTS_QUERY)).myPayoutRequests;
}

/** The address of the provider's page: for setting up the account, or for looking at it. */
export async function openPayoutUrl(
  field: 'startConnectOnboarding' | 'openConnectDashboard',
): Promise<string> {
  const isDashboard = field === 'openConnectDashboard';
  // The field's name is also its key in the answer, so it picks the one address that isDashboard
  // asked for.
  const url = (await graphqlRequest(OPEN_PAYOUT_URL_MUTATION, { isDashboard }))[field];
  // Without an address there is nothing to open, so the caller gets an error instead of an empty
  // value.
  if (!url) throw new Error(UNEXPLAINED_MESSAGE);
  return url;
}

export async function requestPayout(amountInCents: number, currency: string) {
  return (await graphqlRequest(REQUEST_PAYOUT_MUTATION, { amountInCents, currency })).requestPayout;
}
