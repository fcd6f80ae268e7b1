import { useFocusEffect } from 'expo-router';
import { useState } from 'react';
import { findNew, isAnswerLost } from '#/core/api/onceSender';
import { useSubmission } from '#/core/api/useSubmission';
import { refreshQueries } from '#/core/query/refreshQueries';
import { useTranslation } from '#/core/texts/I18nProvider';
import { getDefaultPaymentMethod } from '#/features/payments/cards/paymentMethods';
import { usePaymentMethods } from '#/features/payments/cards/queries';
import { PAYMENT_HISTORY_QUERY_KEYS, type PaymentRecord } from '#/features/payments/history/records';
import { getPaymentHistory } from '#/features/payments/history/service';
import { mayBeForMessages } from '#/features/payments/history/transactions';
import { openBrowserSession } from '#/platform/browserSession';
import { findCharge, rememberCharge } from './charges';
import { rememberOrder } from './lastOrder';
import type { DmAccessStatus, DmBundle } from './records';
import { buyDmBundle } from './service';

const RETURN_URL = 'rudurivudivi://direct-message';

/** What was paid can take a moment to arrive. */
const CHECKS = 6;
const BETWEEN_CHECKS_MS = 1500;

/** Whether a press on the one may pay for the other: servers can keep a bundle's id when its price changes. */
const isSameOffer = (one: DmBundle, other?: DmBundle) =>
  one.id === other?.id &&
  one.price === other.price &&
  one.currency === other.currency &&
  one.messageCount === other.messageCount;

/** Of the payment history: what was just paid is among the newest. */
const NEWEST = 20;
/** Some histories also tell of payments that came to nothing. Each server has words of its own for it. */
const HAS_FAILED = /fail|declin|refus|reject|cancel/i;

/** A purchase that hasn't given any messages yet. Only these tell its outcome. */
interface OpenPurchase {
  bundle: DmBundle;
  cardId?: string;
  /** Where it is paid. A card is charged without one. */
  invoiceUrl: string | null;
}

const refreshHistory = () => void refreshQueries({ queryKey: PAYMENT_HISTORY_QUERY_KEYS.all });

/** The name of what is under way while a card is charged. */
export const purchaseFrom = (artistId: string) => `messages to ${artistId}`;

interface BundlePurchaseOptions {
  artistId: string;
  /** False once the person has gone on: then no page opens. */
  isOnScreen: () => boolean;
  /** Whether there are messages to write with by now, and what is sold. */
  askForAccess: () => Promise<Pick<DmAccessStatus, 'canSend' | 'bundles'>>;
}

/** Paying for a bundle, with a saved card or by invoice, and never twice. */
export function useBundlePurchase({ artistId, isOnScreen, askForAccess }: BundlePurchaseOptions) {
  const t = useTranslation('Chats.dmAccess');
  const paying = useSubmission({ ownWords: useTranslation('Common')('pageNotOpened') });
  /** Also for a shop that is opened anew. Not while the bank's page is open: its window can get lost behind others. */
  const charging = useSubmission({ ownWords: t('paymentCouldNotStart'), about: purchaseFrom(artistId) });
  const saved = usePaymentMethods();
  const [chosenCardId, chooseCard] = useState<string | null>(null);
  const [open, setOpen] = useState<OpenPurchase | null>(null);

  // One may have been added on the screen on top of this one.
  const { refetch: reloadCards } = saved;
  useFocusEffect(() => void reloadCards());
  const cards = saved.data ?? [];
  const card = cards.find(({ id }) => id === chosenCardId) ?? getDefaultPaymentMethod(cards) ?? cards[0];

  const pay = async (wanted: DmBundle): Promise<OpenPurchase | null> => {
    // The answer to an earlier purchase may have been lost, or its invoice been paid.
    const { canSend, bundles } = await askForAccess();
    if (canSend) return null;
    // Nobody pays what they haven't seen. What is sold now is on the screen by then.
    if (!bundles.some((offer) => isSameOffer(wanted, offer))) throw new Error(t('bundlesChanged'));
    if (await findCharge(artistId)) {
      const paid = { bundle: wanted, invoiceUrl: null };
      setOpen(paid);
      return paid;
    }
    const isOpenInvoice = open?.invoiceUrl && isSameOffer(wanted, open.bundle) && open.cardId === card?.id;
    const purchase = isOpenInvoice ? open : await order(wanted, card?.id);
    setOpen(purchase);
    return purchase;
  };

  /** Until there are messages, or nobody waits for them any more. */
  const follow = async (purchase: OpenPurchase) => {
    if (!isOnScreen()) return;
    const end = purchase.invoiceUrl ? await openBrowserSession(purchase.invoiceUrl, RETURN_URL) : null;

    // Whoever closes the page has mostly not paid. If they have, the screen hears of it a little later.
    await waitForMessages(!end || end.type === 'success' ? CHECKS : 1);
  };

  const waitForMessages = async (checks: number) => {
    const hasArrived = async () => {
      const { canSend } = await askForAccess().catch(() => ({ canSend: false }));
      return canSend;
    };
    for (let check = 1; isOnScreen() && !(await hasArrived()) && check < checks; check++) {
      await new Promise((resolve) => setTimeout(resolve, BETWEEN_CHECKS_MS));
    }
  };

  const order = async (bundle: DmBundle, cardId?: string): Promise<OpenPurchase> => {
    const isThisPayment = (payment: PaymentRecord) =>
      payment.artistProfileId === artistId &&
      mayBeForMessages(payment) &&
      payment.amountInCents === Math.round(bundle.price * 100) &&
      !HAS_FAILED.test(payment.status);
    const find = cardId ? await findNew(() => getPaymentHistory(NEWEST), isThisPayment) : null;
    const forget = find && rememberCharge(artistId, find);
    const answer = rememberOrder(artistId, bundle, buyDmBundle(bundle.id, cardId));
    const { invoiceUrl } = await answer.catch((error: unknown) => {
      if (!isAnswerLost(error)) forget?.();
      else if (cardId && !find) throw new Error(t('maybePaid'), { cause: error });
      throw error;
    });
    // Nothing was charged: histories may list it while it is unpaid.
    if (invoiceUrl) forget?.();
    return { bundle, cardId, invoiceUrl };
  };

  return {
    cards: { list: cards, isLoading: saved.isPending, hasFailed: saved.isError && !saved.data },
    selectedCardId: card?.id,
    chooseCard,
    buy: (wanted: DmBundle) =>
      void paying.submit(async () => {
        let purchase: OpenPurchase | null = null;
        await charging.submit(async () => {
          purchase = await pay(wanted).finally(refreshHistory);
        }, wanted.id);
        if (purchase) await follow(purchase).finally(refreshHistory);
      }, wanted.id),
    /** The bundle that is being bought. */
    boughtId: paying.subject ?? charging.subject ?? null,
    // An early press would go without the card.
    isLocked: paying.isSubmitting || charging.isSubmitting || saved.isFetching,
    openPurchase: paying.isSubmitting ? null : open,
    errorMessage: charging.errorMessage || paying.errorMessage,
  };
}
