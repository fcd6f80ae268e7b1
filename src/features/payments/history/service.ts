import { graphqlRequest } from '#/core/api/graphql';
import { PAYMENT_HISTORY_QUERY } from './documents';
import type { PaymentRecord } from './records';

export async function getPaymentHistory(limit: number): Promise<PaymentRecord[]> {
  return (await graphqlRequest(PAYMENT_HISTORY_QUERY, { limit })).paymentHistory;
}
