/** Where an artist's money goes. It belongs to the person, whatever profiles they have. */
export interface PayoutAccount {
  /** The owner's user id. */
  id: string;
  /** False while something is missing: then nothing can be sent there. */
  isFinished: boolean;
}

export type PayoutStatus = 'pending' | 'approved' | 'rejected' | 'transferred' | 'paying' | 'paid' | 'failed';

export interface PayoutRequest {
  id: string;
  userId: string;
  amountInCents: number;
  /** In small letters. */
  currency: string;
  status: PayoutStatus;
  createdAt: string;
}

/** How a request can go on. People decide that in the control room. */
export const NEXT_STATUSES: Record<PayoutStatus, PayoutStatus[]> = {
  pending: ['approved', 'rejected'],
  approved: ['transferred', 'rejected'],
  transferred: ['paying', 'failed'],
  paying: ['paid', 'failed'],
  paid: [],
  rejected: [],
  failed: [],
};
