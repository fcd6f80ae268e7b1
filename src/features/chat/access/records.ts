/** Messages that an artist sells together. */
export interface DmBundle {
  id: string;
  name: string;
  messageCount: number;
  /** In whole units of the currency. */
  price: number;
  currency: string;
}

/** Whether the viewer may write to an artist. */
export interface DmAccessStatus {
  bundles: DmBundle[];
  /** Messages that are paid for and not yet written. */
  remainingCredits: number;
  requiresPayment: boolean;
  canSend: boolean;
  hasPurchased: boolean;
}

export interface DmBundlePurchase {
  paymentId: string;
  transactionId: string;
  /** Where the bank asks something before it pays. */
  checkoutUrl: string | null;
  /** Where the fan pays what is outstanding. */
  invoiceUrl: string | null;
  /** "paid", "pending" or "declined". */
  status: string;
}

/** How the back end refuses to say it for somebody who is no artist. */
export const DM_INVALID_ARTIST = 'Invalid artist';
/** Stands in the refusal of a message that nobody has paid for. */
export const DM_OUT_OF_MESSAGES = 'Buy a DM bundle';
