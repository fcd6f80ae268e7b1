/** A user pays an artist by the month. */
export interface Subscription {
  id: string;
  userId: string;
  artistProfileId: string;
  periodStart: string;
  periodEnd: string;
  cancelAtPeriodEnd: boolean;
}
