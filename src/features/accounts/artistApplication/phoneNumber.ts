import { latinDigits } from '#/core/texts/latinDigits';
import { COUNTRIES, type Country } from './countries';

/** Where several countries share a code, the one to which most numbers belong. */
const MAIN_COUNTRIES = ['AU', 'FI', 'GB', 'IT', 'MA', 'NO', 'NZ', 'RE', 'RU', 'US'];

/** A number that begins with another country's code, as in "+45 20…" or "0045 20…", belongs to that country. */
export function getCountryOf(text: string, chosen: Country): Country {
  const [, digits] = /^(?:\+|00)(\d+)/.exec(latinDigits(text).replace(/[^\d+]/g, '')) ?? [];
  const isMeant = ({ dialCode }: Country) => digits?.startsWith(dialCode.slice(1)) === true;
  if (isMeant(chosen)) return chosen;
  const meant = COUNTRIES.filter(isMeant);
  return meant.find(({ code }) => MAIN_COUNTRIES.includes(code)) ?? meant[0] ?? chosen;
}

/**
 * The national digits of what was typed or pasted, as many as the country's longest number has. The country's own
 * code goes, as in "+44 20…", "0044 20…" or "+44 (0)20…". Any other leading 0 stays, as some countries need it, unless it
 * takes the place of a digit. So does a "+" while the code behind it isn't whole.
 */
export function getNationalDigits(text: string, { dialCode, nationalNumberLengths }: Country): string {
  const ownCode = new RegExp(`^\\(?(?:\\+|00)${dialCode.slice(1)}\\)?(?:\\(0\\))?`);
  const digits = latinDigits(text)
    .replace(/[^\d+()]/g, '')
    .replace(ownCode, '')
    .replace(/(?!^\+)\D/g, '');
  const longest = nationalNumberLengths.at(-1) ?? digits.length;
  return (digits.length > longest ? digits.replace(/^0/, '') : digits).slice(0, longest);
}

export function isWholeNumber(nationalDigits: string, { nationalNumberLengths }: Country): boolean {
  return !nationalDigits.startsWith('+') && nationalNumberLengths.includes(nationalDigits.length);
}
