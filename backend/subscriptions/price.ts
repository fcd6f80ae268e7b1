import { refusal } from '../graphql/refusals';

/** In Danish kroner. */
const MINIMUM = 9;
const MAXIMUM = 100_000;

/** Throws unless a month may cost this. */
export function checkSubscriptionPrice(kroner: number) {
  if (!Number.isInteger(kroner) || kroner < MINIMUM || kroner > MAXIMUM) {
    throw refusal(`The price must be a whole number of kroner, ${MINIMUM} or more.`);
  }
}
