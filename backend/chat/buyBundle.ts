/*
 * Sells bundles of direct messages to fans, by saved card at once or by an invoice that is paid on
 * a hosted page. Both ways first pass requireBundle and end in giveMessages, which raises the
 * fan's credits and records the payment. In between, the row in messageInvoices is the state that
 * counts: only while it is there can the invoice be paid or handed out again, and either way of
 * paying deletes it, so that one invoice does not give its messages twice.
 */
import { randomUUID } from 'node:crypto';
import type { Database } from '../database';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import { inWords } from '../messageBundles/bundles';
import { chargeCard, findCard } from '../payments/cards';
import { keepPayment, newTransactionId } from '../payments/keepPayment';
import type { MessageBundle, Profile } from '../profiles/records';
import { findSubscription, hasAccess } from '../subscriptions/access';
import { findArtist, findCredits } from './credits';
import type { MessageInvoice } from './records';

const RETURN_ADDRESS = 'rudurivudivi://direct-message';

/** What a payment goes by, before and after the money has arrived. */
type PaymentIds = Pick<MessageInvoice, 'id' | 'transactionId'>;

/** Charges the card at once. Throws when the bank refuses. */
export function payBundle(context: RequestContext, bundleId: string, cardId: string): PaymentIds {
  const { database, viewer } = context;
  const { artist, bundle } = requireBundle(context, bundleId);
  const card = findCard(database, viewer, cardId);
  if (!card) throw refusal('This card is no longer saved.');
  // This comes before the invoice is touched: when it throws, the invoice can still be paid and no
  // messages are given.
  chargeCard(card);
  // Nobody shall pay it on a page that is still open somewhere.
  const invoice = findInvoice(database, viewer.id, bundle.id);
  if (invoice) database.messageInvoices.delete(invoice.id);
  return giveMessages(database, viewer.id, artist, bundle);
}

/** The page on which the bundle is paid. Until that has happened, it is the same one. */
export function openInvoice(context: RequestContext, bundleId: string): MessageInvoice {
  const { database, viewer } = context;
  const { artist, bundle } = requireBundle(context, bundleId);
  const known = findInvoice(database, viewer.id, bundle.id);
  if (known) return known;

  // Chosen before the page is opened, because its function looks the invoice up by this id and
  // books the payment under the same two.
  const ids = { id: randomUUID(), transactionId: newTransactionId() };
  const backToApp = { label: 'Back to the app', choose: () => RETURN_ADDRESS };
  const page = database.hostedPages.open(() =>
    database.messageInvoices.get(ids.id) && isForSale(artist, bundle)
      ? {
          title: `${bundle.price} DKK`,
          text: `${inWords(bundle.messageCount)} to ${artist.fullName}`,
          choices: [
            {
              label: 'Pay',
              choose() {
                // Once this row is gone the page has nothing to pay, so pressing Pay twice gives
                // the messages once.
                database.messageInvoices.delete(ids.id);
                giveMessages(database, viewer.id, artist, bundle, ids);
                return RETURN_ADDRESS;
              },
            },
          ],
        }
      : {
          title: 'Nothing to pay',
          text: 'This invoice is paid or withdrawn.',
          choices: [backToApp],
        },
  );
  return database.messageInvoices.add({ ...ids, userId: viewer.id, bundleId: bundle.id, page });
}

function requireBundle({ database, viewer }: RequestContext, bundleId: string) {
  if (viewer.role !== 'fan') throw refusal('You can write to artists without paying.');
  // The request names the bundle alone, so its seller is searched for among all profiles.
  const owner = database.profiles.find((profile) => isForSale(profile, { id: bundleId }));
  const artist = owner && findArtist(database, owner.id);
  const bundle = artist?.messageBundles.find(({ id }) => id === bundleId);
  if (!artist || !bundle) throw refusal('This bundle is no longer for sale.');
  const subscription = findSubscription(database, viewer.id, artist.id);
  // A subscription may be on record and no longer give access.
  if (!subscription || !hasAccess(subscription)) {
    throw refusal(`Subscribe to ${artist.fullName} to buy messages.`);
  }
  return { artist, bundle };
}

/** Artists change what they sell, and stop selling it. */
const isForSale = ({ messageBundles }: Profile, { id }: Pick<MessageBundle, 'id'>) =>
  messageBundles.some((known) => known.id === id && known.isActive);

function findInvoice({ messageInvoices }: Database, userId: string, bundleId: string) {
  return messageInvoices.find((row) => row.userId === userId && row.bundleId === bundleId);
}

function giveMessages(
  database: Database,
  userId: string,
  { id: artistProfileId }: Profile,
  { price, messageCount }: MessageBundle,
  ids?: PaymentIds,
): PaymentIds {
  // The first purchase from an artist starts a row at 0; later ones add to it, so 2 left and 5
  // bought make 7.
  const credits =
    findCredits(database, userId, artistProfileId) ??
    database.messageCredits.add({ id: randomUUID(), userId, artistProfileId, remaining: 0 });
  credits.remaining += messageCount;
  // Rounded because 19.99 * 100 is 1998.9999999999998 in floating point, and 1999 is meant.
  const amountInCents = Math.round(price * 100);
  return keepPayment(database, { ...ids, userId, artistProfileId, kind: 'dm', amountInCents });
}
