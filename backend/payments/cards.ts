import { randomUUID } from 'node:crypto';
import type { User } from '../accounts/records';
import type { Database } from '../database';
import { refusal } from '../graphql/refusals';
import { profilesOf } from '../profiles/ownership';
import type { Card } from './records';

const RETURN_ADDRESS = 'rudurivudivi://settings/payment-methods';

/** In the order in which they were added. */
export function cardsOf({ cards }: Database, { id }: User): Card[] {
  return cards.filter(({ userId, knownFrom = 0 }) => userId === id && knownFrom <= Date.now());
}

export function findCard(database: Database, user: User, cardId: string): Card | null {
  return cardsOf(database, user).find(({ id }) => id === cardId) ?? null;
}

/** False without a card. Throws when the bank refuses. */
export function chargeDefaultCard(database: Database, user: User): boolean {
  const card = cardsOf(database, user).find(({ isDefault }) => isDefault);
  if (card) chargeCard(card);
  return card !== undefined;
}

/** Throws when the bank refuses. */
export function chargeCard({ isRefused }: Card) {
  if (isRefused) throw refusal('Your bank refused the payment. Try another card.');
}

export function makeDefault(database: Database, card: Card) {
  for (const other of database.cards) {
    if (other.userId === card.userId) other.isDefault = other === card;
  }
}

/** When the default goes, the next card takes its place. */
export function removeCard(database: Database, card: Card) {
  const cards = database.cards.filter(({ userId }) => userId === card.userId);
  const next = cards[cards.indexOf(card) + 1] ?? cards[0];
  database.cards.delete(card.id);
  if (card.isDefault && next) next.isDefault = true;
}

/** The page on which somebody enters a card. What they can choose there stands for what they would type. */
export function openCardPage(database: Database, user: User): string {
  let isDone = false;
  const add = (card: Pick<Card, 'brand' | 'last4' | 'isRefused'>) => () => {
    isDone = true;
    // One that was added a moment ago isn't listed yet, and counts all the same: only one card is the default.
    const isDefault = !database.cards.find(({ userId }) => userId === user.id);
    const name = profilesOf(database, user)[0]?.fullName ?? null;
    database.cards.add({
      id: randomUUID(),
      userId: user.id,
      expMonth: 3,
      expYear: new Date().getFullYear() + 3,
      name,
      email: user.email,
      isDefault,
      knownFrom: Date.now() + 1000,
      ...card,
    });
    return `${RETURN_ADDRESS}?setup=success`;
  };
  return database.hostedPages.open(() =>
    isDone
      ? { title: 'Your card is saved', choices: [{ label: 'Back to the app', choose: () => RETURN_ADDRESS }] }
      : {
          title: 'Add a card',
          choices: [
            { label: 'A card that works', choose: add({ brand: 'visa', last4: '1881', isRefused: false }) },
            {
              label: 'A card that the bank refuses',
              choose: add({ brand: 'mastercard', last4: '0002', isRefused: true }),
            },
            { label: 'Cancel', choose: () => `${RETURN_ADDRESS}?setup=cancelled` },
          ],
        },
  );
}
