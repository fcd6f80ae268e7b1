/*
 * Connects the GraphQL fields for direct messages with the modules that do the work. The query
 * reads the artist and the viewer's credits and derives from them whether a message can be sent.
 * The mutations hand over to `sendMessage`, `payBundle` or `openInvoice` and shape what comes
 * back. Sending counts the credits again, so an old answer of the query lets no fan write without
 * any.
 */
import { refusal } from '../graphql/refusals';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { paysNothing } from '../profiles/ownership';
import { openInvoice, payBundle } from './buyBundle';
import { findArtist, findCredits } from './credits';
import { sendMessage } from './sendMessage';

export const chatQueries = {
  getDmAccess(_, { artistProfileId }, context) {
    const { database, viewer } = context;
    const artist = findArtist(database, artistProfileId);
    if (!artist) throw refusal('Invalid artist');
    const credits = findCredits(database, viewer.id, artist.id);
    // No row reads as 0 here, yet `hasPurchased` keeps the two apart: a row with 0 left is a
    // bundle that is used up.
    const remainingCredits = credits?.remaining ?? 0;
    // What is paid for can be written, also when the subscription has ended.
    const canSend = paysNothing(context) || remainingCredits > 0;
    const bundles = artist.messageBundles.filter(({ isActive }) => isActive);
    return {
      bundles: bundles.map((bundle) => ({ ...bundle, currency: 'DKK' })),
      remainingCredits,
      requiresPayment: !canSend,
      canSend,
      hasPurchased: credits !== null,
    };
  },
} satisfies QueryResolvers;

export const chatMutations = {
  sendDmMessage: (_, { recipientProfileId, messageId, input }, context) => ({
    messageId,
    remainingCredits: sendMessage(context, recipientProfileId, messageId, input),
  }),

  initiateDmBundlePurchase(_, { bundleId, paymentMethodId, invoice }, context) {
    const checkoutUrl = `${context.origin}/checkout`;
    // Paid at once only with a payment method and without a wish for an invoice. All other
    // combinations open an invoice.
    if (paymentMethodId && !invoice) {
      const payment = payBundle(context, bundleId, paymentMethodId);
      return { paymentId: payment.id, transactionId: payment.transactionId, status: 'CAPTURED', checkoutUrl };
    }
    const { id, transactionId, page } = openInvoice(context, bundleId);
    return {
      paymentId: id,
      transactionId,
      checkoutUrl,
      invoiceUrl: addressOf(page, context.origin),
      status: 'AWAITING_PAYMENT',
    };
  },
} satisfies MutationResolvers;
