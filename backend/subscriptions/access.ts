import type { Database } from '../database';
import type { Subscription } from './records';

export function hasAccess({ isFree, periodEnd }: Subscription): boolean {
  return isFree || (periodEnd !== null && Date.parse(periodEnd) > Date.now());
}

export function findSubscription(
  { subscriptions }: Database,
  userId: string,
  artistProfileId: string,
): Subscription | null {
  return subscriptions.find((row) => row.userId === userId && row.artistProfileId === artistProfileId);
}
