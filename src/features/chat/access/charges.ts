import type { FindArrived } from '#/core/api/onceSender';
import { onPersonLeaves } from '#/core/session/personLeaves';
import type { PaymentRecord } from '#/features/payments/history/records';
import type { DmAccessStatus } from './records';
import { getDmAccess } from './service';

type FindCharge = FindArrived<PaymentRecord>;

/**
 * By artist, of purchases with a card that have given no messages yet, also where the answer was lost: each finds its
 * payment once the money has been taken.
 */
const charges = new Map<string, readonly FindCharge[]>();

onPersonLeaves(() => charges.clear());

const chargesOf = (artistId: string) => charges.get(artistId) ?? [];

/** To be called before the card is charged. Answers with what forgets it again. */
export function rememberCharge(artistId: string, find: FindCharge): () => void {
  charges.set(artistId, [...chargesOf(artistId), find]);
  return () =>
    charges.set(
      artistId,
      chargesOf(artistId).filter((other) => other !== find),
    );
}

export async function findCharge(artistId: string): Promise<PaymentRecord | undefined> {
  for (const find of chargesOf(artistId)) {
    const found = await find();
    if (found) return found;
  }
}

/** Whether the viewer may write to this artist. Once they may, they have what they paid for, and can buy more later. */
export async function askForDmAccess(artistId: string): Promise<DmAccessStatus> {
  const access = await getDmAccess(artistId);
  if (access.canSend) charges.delete(artistId);
  return access;
}
