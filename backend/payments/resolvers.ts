/*
 * Answers what a signed-in person asks about their saved cards and past payments. Each resolver
 * takes the database and the viewer from the context and works on the viewer's own rows. Card
 * changes first go through `findCard`, and what it finds is then handed on or changed in place.
 */
import { checkCount, checkText } from '../checks';
import { refusal } from '../graphql/refusals';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { cardsOf, findCard, makeDefault, openCardPage, removeCard } from './cards';

/** Of what belongs to a card, in characters. */
const MAX_DETAIL = 254;
/**
 * Used when the client gives no limit; `LONGEST_HISTORY` is the bound handed to the check.
 */
const HISTORY_LENGTH = 50;
const LONGEST_HISTORY = 500;
const NO_SUCH_CARD = 'This card is no longer saved.';

export const paymentQueries = {
  paymentMethods: (_, _arguments, { database, viewer }) => cardsOf(database, viewer),

  paymentHistory(_, { limit }, { database, viewer }) {
    const length = checkCount('the number of payments', limit ?? HISTORY_LENGTH, LONGEST_HISTORY);
    // Newest first: `paidAt` is compared as text with the later one in front, and the cut comes
    // after the sort, so a limit of 2 gives the two latest.
    return database.payments
      .filter(({ userId }) => userId === viewer.id)
      .sort((one, other) => other.paidAt.localeCompare(one.paidAt))
      .slice(0, length)
      .map((payment) => ({
        ...payment,
        artistName: database.profiles.get(payment.artistProfileId)?.fullName,
        status: 'paid',
        createdAt: payment.paidAt,
      }));
  },
} satisfies QueryResolvers;

export const paymentMutations = {
  createPaymentMethodSetup(_, _arguments, { database, origin, viewer }) {
    const page = openCardPage(database, viewer);
    return { checkoutSessionId: page, checkoutUrl: addressOf(page, origin) };
  },

  // An unknown card gives `false` here, while the two mutations below throw a refusal.
  setDefaultPaymentMethod(_, { paymentMethodId }, { database, viewer }) {
    const card = findCard(database, viewer, paymentMethodId);
    if (card) makeDefault(database, card);
    return card !== null;
  },

  removePaymentMethod(_, { paymentMethodId }, { database, viewer }) {
    const card = findCard(database, viewer, paymentMethodId);
    if (!card) throw refusal(NO_SUCH_CARD);
    removeCard(database, card);
    return null;
  },

  updatePaymentMethod(_, { input }, { database, viewer }) {
    const card = findCard(database, viewer, input.paymentMethodId);
    if (!card) throw refusal(NO_SUCH_CARD);
    // A field that is null or left out keeps its old value. Both checks run before
    // `Object.assign`, so a throw from the second leaves the card wholly unchanged.
    const name = input.name == null ? card.name : checkText('a name', input.name, MAX_DETAIL);
    const email = input.email == null ? card.email : checkText('an email address', input.email, MAX_DETAIL);
    return Object.assign(card, { name, email });
  },
} satisfies MutationResolvers;
