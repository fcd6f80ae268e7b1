import { randomUUID } from 'node:crypto';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import { notify } from '../notifications/notify';
import { chargeDefaultCard } from '../payments/cards';
import { keepPayment } from '../payments/keepPayment';
import { NOT_LET_IN, paysNothing, requireArtist } from '../profiles/ownership';
import { findSubscription, hasAccess, openInvoiceOf } from './access';
import type { Subscription, SubscriptionInvoice } from './records';

const MONTH_MS = 30 * 86_400_000;
const RETURN_ADDRESS = 'rudurivudivi://feed';

/** Gives access, or an invoice to whoever has no card. Throws why neither is possible. */
export function subscribe(context: RequestContext, artistProfileId: string): Subscription {
  const { database, viewer } = context;
  const artist = requireArtist(database, artistProfileId);
  if (artist.userId === viewer.id) throw refusal('You cannot subscribe to your own profile.');

  const known = findSubscription(database, viewer.id, artist.id);
  if (known && hasAccess(known)) {
    known.cancelAtPeriodEnd = false;
    return known;
  }
  const subscription = known ?? {
    id: randomUUID(),
    userId: viewer.id,
    artistProfileId,
    isFree: false,
    periodStart: null,
    periodEnd: null,
    cancelAtPeriodEnd: false,
    invoice: null,
  };
  if (viewer.role === 'fan') {
    const { subscriptionPrice: price } = artist;
    if (!price) throw refusal('This artist takes no subscribers right now.');
    // An open invoice is handed out again, unless there is a card by now.
    if (chargeDefaultCard(database, viewer)) payMonth(context, subscription, price);
    else {
      subscription.invoice =
        openInvoiceOf(database, subscription) ?? openInvoice(context, subscription, price, artist.fullName);
    }
  } else if (paysNothing(context)) {
    subscription.isFree = true;
    tellArtist(context, subscription);
  } else throw refusal(NOT_LET_IN);
  if (!known) database.subscriptions.add(subscription);
  return subscription;
}

/** What is paid for stays open until its end. */
export function cancel({ database, viewer }: RequestContext, artistProfileId: string): Subscription {
  const subscription = findSubscription(database, viewer.id, artistProfileId);
  if (!subscription) throw refusal("You don't subscribe to this artist.");
  if (!subscription.isFree && hasAccess(subscription)) subscription.cancelAtPeriodEnd = true;
  else {
    database.subscriptions.delete(subscription.id);
    Object.assign(subscription, { isFree: false, invoice: null });
  }
  return subscription;
}

function payMonth(context: RequestContext, subscription: Subscription, price: number) {
  const { userId, artistProfileId } = subscription;
  keepPayment(context.database, {
    userId,
    artistProfileId,
    kind: 'subscription',
    amountInCents: price * 100,
  });
  const start = Date.now();
  subscription.periodStart = new Date(start).toISOString();
  subscription.periodEnd = new Date(start + MONTH_MS).toISOString();
  subscription.cancelAtPeriodEnd = false;
  subscription.invoice = null;
  tellArtist(context, subscription);
}

/** Once somebody is let in, not yet when an invoice is sent. */
function tellArtist(context: RequestContext, { userId, artistProfileId, isFree }: Subscription) {
  const by = context.database.profiles.find((profile) => profile.userId === userId);
  if (!by) return;
  notify(context, artistProfileId, {
    by,
    does: 'subscribed to your profile',
    type: 'subscribe',
    // It opens the list of the artist's subscribers.
    data: { artistId: artistProfileId },
    // Each paid one is news.
    isOnce: isFree,
  });
}

function openInvoice(
  context: RequestContext,
  subscription: Subscription,
  price: number,
  artistName: string,
): SubscriptionInvoice {
  const page = context.database.hostedPages.open(() =>
    openInvoiceOf(context.database, subscription)?.page === page
      ? {
          title: `${price} DKK`,
          text: `A month's subscription to ${artistName}`,
          choices: [
            {
              label: 'Pay',
              choose() {
                payMonth(context, subscription, price);
                return RETURN_ADDRESS;
              },
            },
          ],
        }
      : {
          title: 'Nothing to pay',
          text: 'This invoice is paid or withdrawn.',
          choices: [{ label: 'Back to the app', choose: () => RETURN_ADDRESS }],
        },
  );
  return { page, price };
}
