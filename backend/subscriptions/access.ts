import type { Database } from '../database';
import type { Subscription, SubscriptionInvoice } from './records';

export function hasAccess({ isFree, periodEnd }: Subscription): boolean {
  return isFree || (periodEnd !== null && Date.parse(periodEnd) > Date.now());
}

/** Nobody pays a price that no longer holds. */
export function openInvoiceOf(
  { profiles }: Database,
  { artistProfileId, invoice }: Subscription,
): SubscriptionInvoice | null {
  return invoice && invoice.price === profiles.get(artistProfileId)?.subscriptionPrice ? invoice : null;
}

/** The one that runs; somebody may have had others before. */
export function findSubscription(
  { subscriptions }: Database,
  userId: string,
  artistProfileId: string,
): Subscription | null {
  const own = subscriptions.filter((row) => row.userId === userId && row.artistProfileId === artistProfileId);
  return own.find(hasAccess) ?? own[0] ?? null;
}
