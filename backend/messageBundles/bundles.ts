import { randomUUID } from 'node:crypto';
import { checkCount, checkFilledText, checkList, checkPrice } from '../checks';
import { refusal } from '../graphql/refusals';
import type { MessageBundle, Profile } from '../profiles/records';

const MAX_BUNDLES = 20;
const MAX_ACTIVE = 5;
const MAX_NAME = 100;
/** Of one message, in Danish kroner. */
const MINIMUM_PRICE = 5;
const MAXIMUM_PRICE = 50;

interface SentBundle {
  id?: string | null;
  name: string;
  messageCount: number;
  price: number;
  isActive: boolean;
}

/**
 * What an artist's bundles are once this list is theirs. One that is missing from it is retired and not erased, as fans
 * own messages from it. With another price or number of messages it is another one: fans buy by id, and pay what they saw.
 */
export function replacedBundles(
  { messageBundles }: Pick<Profile, 'messageBundles'>,
  sent: readonly SentBundle[],
): MessageBundle[] {
  const bundles = checkList('bundles of messages', sent, MAX_BUNDLES).map(({ id, ...bundle }) => {
    const known = messageBundles.find((one) => one.id === id);
    if (id && !known) throw refusal('One of these bundles belongs to somebody else.');
    const isSame = known?.price === bundle.price && known.messageCount === bundle.messageCount;
    return { id: isSame ? known.id : randomUUID(), ...checkBundle(bundle), isRetired: false };
  });
  const ids = sent.flatMap(({ id }) => id || []);
  if (new Set(ids).size < ids.length) throw refusal('One of these bundles is listed twice.');
  const active = bundles.filter(({ isActive }) => isActive);
  checkList('active bundles of messages', active, MAX_ACTIVE);
  const missing = messageBundles.filter(({ id }) => !bundles.some((bundle) => bundle.id === id));
  return [...bundles, ...missing.map((bundle) => ({ ...bundle, isActive: false, isRetired: true }))];
}

export const inWords = (messageCount: number) =>
  messageCount === 1 ? '1 message' : `${messageCount} messages`;

function checkBundle({ name, messageCount, price, isActive }: Omit<SentBundle, 'id'>) {
  const checked = {
    name: checkFilledText('a name for the bundle', name, MAX_NAME),
    messageCount: checkCount('the number of messages', messageCount),
    price: checkPrice('the price of a bundle', price),
    isActive,
  };
  const [least, most] = [messageCount * MINIMUM_PRICE, messageCount * MAXIMUM_PRICE];
  if (messageCount === 0) throw refusal('A bundle must have one message or more.');
  if (price < least || price > most) {
    throw refusal(`The price must be from ${least} to ${most} kr. for ${inWords(messageCount)}.`);
  }
  return checked;
}
