const MIN_DONATION_AMOUNT_IN_CENTS = 250;

/** Also the keys of the texts that tell it. */
export type AmountProblem = 'enterAmountError' | 'minimumAmountError' | 'amountTooLargeError';

export function checkDonation(cents: number): AmountProblem | null {
  if (!cents) return 'enterAmountError'; // nothing, zero, or a lone point
  if (!Number.isSafeInteger(cents)) return 'amountTooLargeError';
  return cents < MIN_DONATION_AMOUNT_IN_CENTS ? 'minimumAmountError' : null;
}
