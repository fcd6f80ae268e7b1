/*
 * Turns a fixed table of payers and their payments into records, filed through keepPayment. The
 * table is keyed by username; the loop swaps the payer for a user id and the artist for a profile
 * id, and counts each age back from now. Profiles must therefore be in the database before this
 * runs. Last of all, one artist gets a finished payout account.
 */
import type { Database } from '../database';
import { keepPayment } from '../payments/keepPayment';
import type { PaymentKind } from '../payments/records';
import { profileId } from './accounts';
import { type Age, momentAgo } from './moments';
import { seedId } from './seedId';

/**
 * Amounts are whole cents, so 4900 is 49.00, and a row that names no currency counts as DKK.
 */
type Row = [ago: Age, artist: string, kind: PaymentKind, amountInCents: number, currency?: string];

/**
 * Days ago, thirty apart. Brandon's second subscription adds five to each, giving 8, 38, 68, 98
 * and 128.
 */
const MONTHS = [3, 33, 63, 93, 123];

/** Brandon has paid for months, and fans abroad pay in euros. */
const PAID: Record<string, Row[]> = {
  brandon: [
    ...MONTHS.map((days): Row => [`${days}d`, 'junobrask', 'subscription', 4900]),
    ...MONTHS.map((days): Row => [`${days + 5}d`, 'marenskov', 'subscription', 5900]),
    ['47d', 'marenskov', 'donation', 20_000],
    ['80d', 'tidevandtrio', 'donation', 1250],
    ['52d', 'marenskov', 'dm', 10_000],
  ],
  frejalund: MONTHS.map((days) => [`${days}d`, 'marenskov', 'subscription', 5900]),
  aisharahman: [
    ['12d', 'marenskov', 'donation', 2500, 'EUR'],
    ['40d', 'marenskov', 'donation', 1000, 'EUR'],
  ],
};

export function seedPayments(database: Database) {
  for (const [payer, rows] of Object.entries(PAID)) {
    const userId = database.profiles.get(profileId(payer))?.userId ?? '';
    for (const [ago, artist, kind, amountInCents, currency = 'DKK'] of rows) {
      // The kind is not part of the id, so two payments from one payer to the same artist need
      // different ages.
      keepPayment(database, {
        id: seedId(`payment ${payer} ${artist} ${ago}`),
        userId,
        artistProfileId: profileId(artist),
        kind,
        amountInCents,
        currency,
        paidAt: momentAgo(ago),
      });
    }
  }
  const artist = database.profiles.get(profileId('marenskov'));
  // The account goes by the artist's user id, not the profile id.
  if (artist) database.payoutAccounts.add({ id: artist.userId, isFinished: true });
}
