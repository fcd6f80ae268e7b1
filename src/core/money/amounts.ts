import { latinDigits } from '#/core/texts/latinDigits';

const CENTS_PER_UNIT = 100;

/** The largest that the server's whole numbers can hold. */
export const MAX_CENTS = 2 ** 31 - 1;

/**
 * What somebody types, as a number with two decimals at most: a comma becomes a point, a third decimal isn't taken. It
 * may still be empty, or end with its point.
 */
export function getNumericValue(typed: string): string {
  const [whole = '', ...decimals] = latinDigits(typed)
    .replace(',', '.')
    .replace(/[^\d.]/g, '')
    .split('.');
  return decimals.length > 0 ? `${whole}.${decimals.join('').slice(0, 2)}` : whole;
}

export function isValidPositiveNumber(text: string): boolean {
  return Number(text) > 0;
}

/** Rounded, as 2.55 times 100 is a little less than 255. */
export const toCents = (amount: number): number => Math.round(amount * CENTS_PER_UNIT);

/** "12.50kr." or "12.50 EUR", in every language. */
export function formatPaymentAmount(cents: number, currency = 'dkk'): string {
  const amount = cents / CENTS_PER_UNIT;
  const text = Number.isInteger(amount) ? String(amount) : amount.toFixed(2);
  return currency.toLowerCase() === 'dkk' ? `${text}kr.` : `${text} ${currency.toUpperCase()}`;
}
