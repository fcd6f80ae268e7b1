import type { User } from '../accounts/records';
import type { Database } from '../database';

/** In hundredths of a percent. */
export const COMMISSION_BPS = 1500;

/** In cents, by currency in small letters: the earnings less what was asked for. What was rejected or failed came back. */
export function balanceOf(database: Database, user: User): Map<string, number> {
  const balance = new Map<string, number>();
  const add = (currency: string, cents: number) =>
    balance.set(currency.toLowerCase(), (balance.get(currency.toLowerCase()) ?? 0) + cents);

  for (const { artistProfileId, amountInCents, currency } of database.payments) {
    if (database.profiles.get(artistProfileId)?.userId !== user.id) continue;
    add(currency, amountInCents - Math.round((amountInCents * COMMISSION_BPS) / 10_000));
  }
  for (const { userId, amountInCents, currency, status } of database.payoutRequests) {
    if (userId === user.id && status !== 'rejected' && status !== 'failed') add(currency, -amountInCents);
  }
  return balance;
}
