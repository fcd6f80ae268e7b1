/** What an artist has earned, and whether it can be sent. */
export interface PayoutOverview {
  /** One entry a currency. */
  myPayoutBalance: PayoutBalance[];
  myConnectStatus: {
    /** There is an account for payouts. */
    connected: boolean;
    /** Money can be sent to it. */
    payoutsEnabled: boolean;
  };
  /** What Tolvenrik keeps of each payment, in hundredths of a percent. */
  myCommissionBps: number;
}

export interface PayoutBalance {
  /** In the server's letter case. */
  currency: string;
  availableInCents: number;
}

export interface PayoutRequest {
  id: string;
  amountInCents: number;
  currency: string;
  status: string;
  createdAt: string;
}

/** Where the provider's pages return to. */
export const PAYOUT_RETURN_URL = 'rudurivudivi://settings/earnings-payouts';

export const PAYOUT_QUERY_KEY = ['payouts'] as const;

export const PAYOUT_QUERY_KEYS = {
  overview: (userId?: string) => [...PAYOUT_QUERY_KEY, 'overview', userId] as const,
  requests: (userId?: string) => [...PAYOUT_QUERY_KEY, 'requests', userId] as const,
};
