import { MAX_CENTS, toCents } from '#/core/money/amounts';

/** What somebody wants to have sent, in cents; null when that can't be. */
export function payoutAmountInCents(typed: string, availableInCents: number): number | null {
  if (!/^\d+(?:\.\d{1,2})?$/.test(typed)) return null;
  const cents = toCents(Number(typed));
  return cents > 0 && cents <= Math.min(availableInCents, MAX_CENTS) ? cents : null;
}
