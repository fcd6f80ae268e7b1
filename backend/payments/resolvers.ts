import { refusal } from '../graphql/refusals';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { cardsOf, findCard, makeDefault, openCardPage, removeCard } from './cards';

const NO_SUCH_CARD = 'This card is no longer saved.';

export const paymentQueries = {
  paymentMethods: (_, _arguments, { database, viewer }) => cardsOf(database, viewer),
} satisfies QueryResolvers;

export const paymentMutations = {
  createPaymentMethodSetup(_, _arguments, { database, origin, viewer }) {
    const page = openCardPage(database, viewer);
    return { checkoutSessionId: page, checkoutUrl: addressOf(page, origin) };
  },

  setDefaultPaymentMethod(_, { paymentMethodId }, { database, viewer }) {
    const card = findCard(database, viewer, paymentMethodId);
    if (card) makeDefault(database, card);
    return card !== null;
  },

  removePaymentMethod(_, { paymentMethodId }, { database, viewer }) {
    const card = findCard(database, viewer, paymentMethodId);
    if (!card) throw refusal(NO_SUCH_CARD);
    removeCard(database, card);
    return true;
  },

  updatePaymentMethod(_, { input }, { database, viewer }) {
    const card = findCard(database, viewer, input.paymentMethodId);
    if (!card) throw refusal(NO_SUCH_CARD);
    if (input.name != null) card.name = input.name.trim();
    if (input.email != null) card.email = input.email.trim();
    return card;
  },
} satisfies MutationResolvers;
