import { refreshQueries } from '#/core/query/refreshQueries';
import { PAYMENT_METHOD_QUERY_KEYS } from './cards/records';
import { PAYMENT_HISTORY_QUERY_KEYS } from './history/records';
import { PAYOUT_QUERY_KEY } from './payouts/records';
import { MY_SUBSCRIPTIONS_QUERY_KEY } from './subscriptions/records';

/** After whatever may have cost something, also when its answer was lost. */
export function refreshPayments(): void {
  for (const queryKey of [
    PAYMENT_METHOD_QUERY_KEYS.all,
    PAYMENT_HISTORY_QUERY_KEYS.all,
    PAYOUT_QUERY_KEY,
    MY_SUBSCRIPTIONS_QUERY_KEY,
  ]) {
    void refreshQueries({ queryKey });
  }
}
