/** What a user has with an artist whose exclusive content they open by the month. */
export interface Subscription {
  id: string;
  userId: string;
  artistProfileId: string;
  /** Artists and brands don't pay. Their access has no end until they cancel. */
  isFree: boolean;
  /** The month that is paid for. Null before the first payment. */
  periodStart: string | null;
  periodEnd: string | null;
  cancelAtPeriodEnd: boolean;
  /** It counts for as long as a month costs the same: `openInvoiceOf`. */
  invoice: SubscriptionInvoice | null;
}

export interface SubscriptionInvoice {
  /** The key of the page on which it is paid. */
  page: string;
  /** In Danish kroner. */
  price: number;
}
