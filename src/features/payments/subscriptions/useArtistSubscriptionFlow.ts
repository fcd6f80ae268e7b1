import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { explain } from '#/core/api/explain';
import { messageOf } from '#/core/api/messageOf';
import { useSubmission } from '#/core/api/useSubmission';
import { isArtistOrBrandRole } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { openBrowserSession } from '#/platform/browserSession';
import { getDefaultPaymentMethod } from '../cards/paymentMethods';
import { refetchPaymentMethods } from '../cards/queries';
import type { PaymentMethod } from '../cards/records';
import { setDefaultPaymentMethod } from '../cards/service';
import {
  cancelSubscription,
  refetchMySubscriptions,
  subscribe,
  useArtistSubscriptionPrice,
  useMySubscriptions,
} from './queries';
import { SUBSCRIPTION_RETURN_URL } from './records';
import { useArtistSubscription } from './subscribedArtists';

/** How often an open invoice is asked after, and how long its payment is confirmed before the screen goes. */
const INVOICE_INTERVAL_MS = 3000;

type Dialog = 'chooseCard' | 'confirmCancel' | 'cancelled';

interface Options {
  artist: SubscriptionArtist;
  /** False once the person has gone on: late answers then open no dialog, no page and no other screen. */
  isOnScreen: () => boolean;
  /** Called once there is access. */
  onSubscribed: () => void;
}

export interface SubscriptionArtist {
  /** Null while it isn't known for sure whom the screen is about. */
  known: { id: string; name: string } | null;
  isLoading: boolean;
  /** Tries again to find out. */
  load: () => Promise<unknown>;
}

/** Subscribing to one artist, by card or invoice, and cancelling it. Artists and brands pay nothing. */
export function useArtistSubscriptionFlow({
  artist: { known: artist, ...profile },
  isOnScreen,
  onSubscribed,
}: Options) {
  const t = useTranslation('Feed.subscription');
  const isFan = !isArtistOrBrandRole(useSession().user?.role);
  const { submit, isSubmitting, errorMessage } = useSubmission();
  const [dialog, setDialog] = useState<Dialog | null>(null);
  const [cards, setCards] = useState<PaymentMethod[]>([]);
  const [selectedCardId, selectCard] = useState<string | null>(null);
  const [invoiceUrl, setInvoiceUrl] = useState<string | null>(null);
  const [invoiceError, setInvoiceError] = useState('');
  /** Kept until an answer has come. */
  const requestId = useRef<string | null>(null);

  const subscriptions = useMySubscriptions({ refetchInterval: invoiceUrl !== null && INVOICE_INTERVAL_MS });
  const subscription = subscriptions.data?.find(({ artistProfileId }) => artistProfileId === artist?.id);
  const hasAccess = useArtistSubscription(artist?.name ?? '', artist?.id) && artist !== null;
  const isEnding = hasAccess && subscription?.cancelAtPeriodEnd === true;
  const isInvoicePaid = invoiceUrl !== null && hasAccess;
  const isSubscribed = hasAccess && !isEnding && !isInvoicePaid;

  const price = useArtistSubscriptionPrice(isFan && artist ? artist.id : null);
  const isPriceSet = price.data?.isActive === true && price.data.amount > 0;
  const mustPay = isFan && !hasAccess;

  const finishInvoice = useEffectEvent(() => {
    setInvoiceUrl(null);
    if (isOnScreen()) onSubscribed();
  });
  useEffect(() => {
    if (!isInvoicePaid) return;
    const timer = setTimeout(() => finishInvoice(), INVOICE_INTERVAL_MS);
    return () => clearTimeout(timer);
  }, [isInvoicePaid]);

  const openInvoice = async (url: string) => {
    setInvoiceError('');
    try {
      await openBrowserSession(url, SUBSCRIPTION_RETURN_URL);
    } catch (error) {
      setInvoiceError(explain(error));
      return;
    }
    // Also when the screen has gone: what was paid opens. A failure is followed by further requests.
    refetchMySubscriptions().catch((error: unknown) => {
      console.warn('Subscriptions could not be loaded', messageOf(error));
    });
  };

  const askForAccess = async () => {
    if (!artist) throw new Error(t('errors.missingProfile'));
    // When an answer was lost, the request may have been carried out all the same: nobody pays again for that.
    const paid = requestId.current
      ? (await refetchMySubscriptions()).find((one) => one.artistProfileId === artist.id && one.hasAccess)
      : undefined;
    requestId.current ??= newRequestId();
    const answer = paid ?? (await subscribe(artist, requestId.current));
    requestId.current = null;
    setDialog(null);
    if (!isOnScreen()) return;
    if (answer.hasAccess) onSubscribed();
    else if (answer.invoiceUrl) {
      setInvoiceUrl(answer.invoiceUrl);
      void openInvoice(answer.invoiceUrl);
    } else throw new Error(answer.message || t('errors.subscribeFailed'));
  };

  const offerCards = async () => {
    const saved = await refetchPaymentMethods();
    setCards(saved);
    selectCard((getDefaultPaymentMethod(saved) ?? saved[0])?.id ?? null);
    if (isOnScreen()) setDialog('chooseCard');
  };

  const pressAction = () => {
    if (isSubscribed) {
      setDialog('confirmCancel');
      return;
    }
    submit(async () => {
      if (!artist) {
        await profile.load();
      } else if (!mustPay) {
        await askForAccess();
      } else if (price.data === undefined) {
        // Nobody buys at a price that they haven't seen.
        await price.refetch({ throwOnError: true });
      } else await offerCards();
    });
  };

  const payWithSelectedCard = () =>
    submit(async () => {
      const card = cards.find(({ id }) => id === selectedCardId);
      if (card && !card.isDefault) {
        if (!(await setDefaultPaymentMethod(card.id))) throw new Error(t('errors.cardNotSelected'));
        setCards(await refetchPaymentMethods());
      }
      await askForAccess();
    });

  const confirmCancel = () =>
    submit(async () => {
      try {
        if (!artist) throw new Error(t('errors.missingProfile'));
        await cancelSubscription(artist);
        setDialog(isOnScreen() ? 'cancelled' : null);
      } catch (error) {
        setDialog(null);
        throw error;
      }
    });

  return {
    isFan,
    isSubscribed,
    renewsAt: isSubscribed ? subscription?.periodEnd || subscription?.paidThrough : null,
    price: { ...price, isSet: isPriceSet },
    /** "open" until it is paid. */
    invoice: invoiceUrl === null ? null : isInvoicePaid ? ('paid' as const) : ('open' as const),
    reopenInvoice: () => invoiceUrl !== null && openInvoice(invoiceUrl),
    errorMessage: errorMessage || invoiceError,
    isSubmitting,
    // Until it is known whether a subscription is ending, a press could mean either.
    isActionLoading:
      isSubmitting ||
      profile.isLoading ||
      (hasAccess && subscriptions.isLoading) ||
      (mustPay && price.isLoading),
    isActionDisabled: invoiceUrl !== null || (mustPay && price.data !== undefined && !isPriceSet),
    pressAction,
    dialog,
    closeDialog: () => setDialog(null),
    cards,
    selectedCardId,
    selectCard,
    payWithSelectedCard,
    confirmCancel,
  };
}

const newRequestId = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;
