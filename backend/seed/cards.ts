/*
 * Gives one seeded user two payment cards. It does nothing when that user isn't there, so the
 * accounts have to be seeded first.
 */
import type { Database } from '../database';
import { profileId } from './accounts';
import { seedId } from './seedId';

/** Brandon has two cards. The others have yet to add one. */
export function seedCards(database: Database) {
  // Cards belong to the user, so the profile only serves to find its owner.
  const owner = database.users.get(database.profiles.get(profileId('brandon'))?.userId ?? '');
  if (!owner) return;
  const cards = [
    { brand: 'Visa', last4: '4242', expMonth: 9, expYear: 2028 },
    { brand: 'MasterCard', last4: '5454', expMonth: 3, expYear: 2027 },
  ];
  // Just the first card in the list becomes the default.
  cards.forEach((card, index) => {
    database.cards.add({
      ...card,
      id: seedId(`card ${card.last4}`),
      userId: owner.id,
      name: 'Brandon Kjær',
      email: owner.email,
      isDefault: index === 0,
      isRefused: false,
    });
  });
}
