/** What somebody has paid to an artist. */
export interface PaymentRecord {
  id: string;
  transactionId?: string | null;
  artistProfileId: string;
  artistName?: string | null;
  /** "subscription", "donation" or "dm", by more than one name. */
  kind: string;
  /** In the words of the server. */
  status: string;
  amountInCents: number;
  currency: string;
  paidAt?: string | null;
  createdAt: string;
}

const ALL = ['paymentHistory'] as const;

export const PAYMENT_HISTORY_QUERY_KEYS = {
  all: ALL,
  list: (userId: string | null, limit: number) => [...ALL, 'list', userId, limit] as const,
};
