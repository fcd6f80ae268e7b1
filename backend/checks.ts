import { isDay } from './days';
import { refusal } from './graphql/refusals';

/**
 * What every change asks of the values that came with it, before it changes anything. Each check answers the value
 * as it is stored, or refuses it in a plain sentence. `what` names the thing as people do: "a title".
 */

/** Without the blanks around it. Many empty lines in a row would push what others write out of sight: one is left. */
export const tidyText = (typed: string) => typed.trim().replace(/\n\s*\n/g, '\n\n');

/** Tidied. It may be empty. */
export function checkText(what: string, typed: string, maxLength: number): string {
  const text = tidyText(typed);
  if (text.length <= maxLength) return text;
  throw refusal(`${atTheStart(what)} can have ${maxLength} characters at most.`);
}

export function checkFilledText(what: string, typed: string, maxLength: number): string {
  const text = checkText(what, typed, maxLength);
  if (text) return text;
  throw refusal(`Please enter ${what}.`);
}

export function checkCount(what: string, count: number, max = 1_000_000): number {
  if (Number.isInteger(count) && count >= 0 && count <= max) return count;
  throw refusal(`${atTheStart(what)} must be a whole number from 0 to ${max}.`);
}

/** In Danish kroner. */
export function checkPrice(what: string, price: number, max = 100_000): number {
  if (price >= 0 && price <= max) return price;
  throw refusal(`${atTheStart(what)} must be from 0 to ${max} kr.`);
}

export function checkNumber(what: string, number: number, min: number, max: number): number {
  if (number >= min && number <= max) return number;
  throw refusal(`${atTheStart(what)} must be from ${min} to ${max}.`);
}

/** A day that the calendar has, as "2027-01-15". */
export function checkDay(what: string, typed: string): string {
  const day = typed.trim();
  if (isDay(day)) return day;
  throw refusal(`Please enter ${what}.`);
}

export function checkList<Item>(what: string, list: readonly Item[], maxLength: number): readonly Item[] {
  if (list.length <= maxLength) return list;
  throw refusal(`There can be ${maxLength} ${what} at most.`);
}

function atTheStart(what: string): string {
  return what.charAt(0).toUpperCase() + what.slice(1);
}
