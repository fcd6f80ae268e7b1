import type { Country } from './countries';

/**
 * The national digits of what was typed or pasted, as many as the country's longest number has. The country's own
 * code goes, as in "+44 20…", "0044 20…" or "+44 (0)20…". Any other leading 0 stays: some countries need it.
 */
export function getNationalDigits(text: string, { dialCode, nationalNumberLengths }: Country): string {
  const ownCode = new RegExp(`^\\(?(?:\\+|00)${dialCode.slice(1)}\\)?(?:\\(0\\))?`);
  const digits = text
    .replace(/[^\d+()]/g, '')
    .replace(ownCode, '')
    .replace(/\D/g, '');
  return digits.slice(0, nationalNumberLengths.at(-1));
}

export function isWholeNumber(nationalDigits: string, { nationalNumberLengths }: Country): boolean {
  return nationalNumberLengths.includes(nationalDigits.length);
}
