/** Also what the app calls them. */
export type PaymentKind = 'subscription' | 'donation' | 'dm';

/** Money that has arrived. What an artist has earned is counted from these. */
export interface Payment {
  id: string;
  /** As on the payer's receipt. */
  transactionId: string;
  /** The account that paid. */
  userId: string;
  artistProfileId: string;
  kind: PaymentKind;
  amountInCents: number;
  currency: string;
  paidAt: string;
}

export interface Card {
  id: string;
  userId: string;
  /** In the payment provider's words. */
  brand: string;
  last4: string;
  expMonth: number;
  expYear: number;
  name: string | null;
  email: string | null;
  isDefault: boolean;
  /** The bank refuses whatever is charged to it. */
  isRefused: boolean;
  /** The provider tells us of a new card a moment after it has sent the person back to the app. */
  knownFrom?: number;
}
