import { useFocusEffect } from 'expo-router';
import { useRef, useState } from 'react';
import { type FindArrived, findNew } from '#/core/api/onceSender';
import { useSubmission } from '#/core/api/useSubmission';
import { refreshQueries } from '#/core/query/refreshQueries';
import { useTranslation } from '#/core/texts/I18nProvider';
import { getDefaultPaymentMethod } from '#/features/payments/cards/paymentMethods';
import { usePaymentMethods } from '#/features/payments/cards/queries';
import { PAYMENT_HISTORY_QUERY_KEYS, type PaymentRecord } from '#/features/payments/history/records';
import { getPaymentHistory } from '#/features/payments/history/service';
import { openBrowserSession } from '#/platform/browserSession';
import type { DmAccessStatus, DmBundle } from './records';
import { buyDmBundle } from './service';

const RETURN_URL = 'rudurivudivi://direct-message';

/** What was paid can take a moment to arrive. */
const CHECKS = 6;
const BETWEEN_CHECKS_MS = 1500;

const refreshHistory = () => void refreshQueries({ queryKey: PAYMENT_HISTORY_QUERY_KEYS.all });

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

interface BundlePurchaseOptions {
  /** False once the person has gone on: then no page opens. */
  isOnScreen: () => boolean;
  /** Whether there are messages to write with by now, and what is sold. */
  askForAccess: () => Promise<Pick<DmAccessStatus, 'canSend' | 'bundles'>>;
}

/** Paying for a bundle, with a saved card or by invoice, and never twice. */
export function useBundlePurchase({ isOnScreen, askForAccess }: BundlePurchaseOptions) {
  const t = useTranslation('Chats.dmAccess');
  const { submit, isSubmitting, errorMessage } = useSubmission(t('paymentCouldNotStart'));
  const saved = usePaymentMethods();
  const [chosenCardId, chooseCard] = useState<string | null>(null);
  const [bundleId, setBundleId] = useState<string | null>(null);
  const [open, setOpen] = useState<OpenPurchase | null>(null);

  // One may have been added on the screen on top of this one.
  const { refetch: reloadCards } = saved;
  useFocusEffect(() => void reloadCards());
  const cards = saved.data ?? [];
  const card = cards.find(({ id }) => id === chosenCardId) ?? getDefaultPaymentMethod(cards) ?? cards[0];

  /** Of the last purchase with a card, also when its answer was lost: finds it once the money has been taken. */
  const findCharge = useRef<FindArrived<PaymentRecord> | null>(null);

  const pay = async (wanted: DmBundle) => {
    // The answer to an earlier purchase may have been lost, or its invoice been paid.
    const { canSend, bundles } = await askForAccess();
    if (canSend) {
      findCharge.current = null;
      return;
    }
    // Nobody pays what they haven't seen. What is sold now is on the screen by then.
    if (!bundles.some((offer) => isSameOffer(wanted, offer))) throw new Error(t('bundlesChanged'));
    if (await findCharge.current?.()) {
      setOpen({ bundle: wanted, invoiceUrl: null });
      return waitForMessages(CHECKS);
    }
    const isOpenInvoice = open?.invoiceUrl && isSameOffer(wanted, open.bundle) && open.cardId === card?.id;
    const purchase = isOpenInvoice ? open : await buy(wanted, card?.id);
    setOpen(purchase);
    if (!isOnScreen()) return;
    const end = purchase.invoiceUrl ? await openBrowserSession(purchase.invoiceUrl, RETURN_URL) : null;

    // Whoever closes the page has mostly not paid. If they have, the screen hears of it a little later.
    await waitForMessages(!end || end.type === 'success' ? CHECKS : 1);
  };

  const waitForMessages = async (checks: number) => {
    const hasArrived = async () => {
      const { canSend } = await askForAccess().catch(() => ({ canSend: false }));
      if (canSend) findCharge.current = null;
      return canSend;
    };
    for (let check = 1; isOnScreen() && !(await hasArrived()) && check < checks; check++) {
      await new Promise((resolve) => setTimeout(resolve, BETWEEN_CHECKS_MS));
    }
  };

  const buy = async (bundle: DmBundle, cardId?: string): Promise<OpenPurchase> => {
    const isThisPayment = ({ amountInCents, status }: PaymentRecord) =>
      amountInCents === Math.round(bundle.price * 100) && !HAS_FAILED.test(status);
    findCharge.current = cardId ? await findNew(() => getPaymentHistory(NEWEST), isThisPayment) : null;
    const { invoiceUrl } = await buyDmBundle(bundle.id, cardId);
    // Nothing was charged: histories may list it while it is unpaid.
    if (invoiceUrl) findCharge.current = null;
    return { bundle, cardId, invoiceUrl };
  };

  return {
    cards: { list: cards, isLoading: saved.isPending, hasFailed: saved.isError && !saved.data },
    selectedCardId: card?.id,
    chooseCard,
    buy: (wanted: DmBundle) => {
      setBundleId(wanted.id);
      void submit(() => pay(wanted).finally(refreshHistory));
    },
    /** The bundle that is being bought. */
    boughtId: isSubmitting ? bundleId : null,
    // An early press would go without the card.
    isLocked: isSubmitting || saved.isFetching,
    openPurchase: isSubmitting ? null : open,
    errorMessage,
  };
}
