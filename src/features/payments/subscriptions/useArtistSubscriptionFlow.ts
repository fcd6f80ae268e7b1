import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { canceledError } from '#/core/api/appError';
import { explain } from '#/core/api/explain';
import { messageOf } from '#/core/api/messageOf';
import { isAnswerLost, sendAndCheck } from '#/core/api/onceSender';
import { useSubmission } from '#/core/api/useSubmission';
import { rememberPerson } from '#/core/session/personLeaves';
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
import { type ArtistSubscription, SUBSCRIPTION_RETURN_URL, type SubscriptionPrice } from './records';
import { findSubscription, useArtistSubscription } from './subscribedArtists';

/** How often an open invoice is asked after, and how long its payment is confirmed before the screen goes. */
const INVOICE_INTERVAL_MS = 3000;

export const currencyOf = ({ currency }: SubscriptionPrice) => currency?.toUpperCase() || 'DKK';

/** What a month costs, to compare. Null while nobody can subscribe. */
const termsOf = (price?: SubscriptionPrice | null) =>
  price?.isActive && price.amount > 0 ? `${price.amount} ${price.currency}` : null;

interface Invoice {
  url: string;
  /** What it asks for, as `termsOf`. */
  terms: string | null;
}

type Outcome = Pick<ArtistSubscription, 'hasAccess' | 'invoiceUrl' | 'message'>;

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
  const pageNotOpened = useTranslation('Common')('pageNotOpened');
  const isFan = !isArtistOrBrandRole(useSession().user?.role);
  const { submit, isSubmitting, errorMessage } = useSubmission();
  const [dialog, setDialog] = useState<Dialog | null>(null);
  const [cards, setCards] = useState<PaymentMethod[]>([]);
  const [selectedCardId, selectCard] = useState<string | null>(null);
  const [invoice, setInvoice] = useState<Invoice | null>(null);
  const [invoiceError, setInvoiceError] = useState('');
  /** Kept until an answer has come. */
  const requestId = useRef<string | null>(null);
  /** What stood on the screen when the person chose to subscribe. */
  const [seenTerms, setSeenTerms] = useState<string | null>(null);

  const subscriptions = useMySubscriptions({ refetchInterval: invoice !== null && INVOICE_INTERVAL_MS });
  const subscription = findSubscription(subscriptions.data, artist?.id);
  const hasAccess = useArtistSubscription(artist?.name ?? '', artist?.id) && artist !== null;
  const isEnding = hasAccess && subscription?.cancelAtPeriodEnd === true;
  const isInvoicePaid = invoice !== null && hasAccess;
  const isSubscribed = hasAccess && !isEnding && !isInvoicePaid;

  const price = useArtistSubscriptionPrice(isFan && artist ? artist.id : null);
  const terms = termsOf(price.data);
  const mustPay = isFan && !hasAccess;
  const mustSeePrice = isFan && !isSubscribed;
  // An invoice over another price is worth nothing.
  const isInvoiceOpen = invoice !== null && !hasAccess && invoice.terms === terms;

  const finishInvoice = useEffectEvent(() => {
    setInvoice(null);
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
      setInvoiceError(explain(error, pageNotOpened));
      return;
    }
    // Also when the screen has gone: what was paid opens. A failure is followed by further requests.
    refetchMySubscriptions().catch((error: unknown) => {
      console.warn('Subscriptions could not be loaded', messageOf(error));
    });
    void price.refetch();
  };

  const goOn = ({ hasAccess: isOpen, invoiceUrl, message }: Outcome) => {
    setDialog(null);
    if (isOpen) {
      if (isOnScreen()) onSubscribed();
    } else if (!invoiceUrl) {
      throw new Error(message || t('errors.subscribeFailed'));
    } else if (isOnScreen()) {
      setInvoice({ url: invoiceUrl, terms: seenTerms });
      void openInvoice(invoiceUrl);
    }
  };

  /** As it is now: an answer may have been lost, and people pay on other phones, too. */
  const findAccess = async (profileId: string) =>
    (await refetchMySubscriptions()).find((one) => one.artistProfileId === profileId && one.hasAccess);

  /** `beforePaying` can still refuse. */
  const begin = async (beforePaying?: () => Promise<void>) => {
    if (!artist) throw new Error(t('errors.missingProfile'));
    const isStillHere = rememberPerson();
    let answer: Outcome | undefined = await findAccess(artist.id);
    if (!answer) {
      await beforePaying?.();
      // It would be charged to whoever has signed in since.
      if (!isStillHere()) throw canceledError();
      requestId.current ??= newRequestId();
      answer = await subscribe(artist, requestId.current).catch(async (error: unknown) => {
        // With a refusal an answer has come: another card is another request.
        if (!isAnswerLost(error)) requestId.current = null;
        const opened = isAnswerLost(error) ? await findAccess(artist.id) : undefined;
        if (!opened) throw error;
        return opened;
      });
    }
    requestId.current = null;
    goOn(answer);
  };

  /** Takes a cancellation back, which costs nothing. If the time has run out meanwhile, the screen tells the price. */
  const keep = async (known: { id: string; name: string }) => {
    if (!(await findAccess(known.id))) return;
    if (isFan) await requireSeenPrice(terms);
    goOn(await subscribe(known));
  };

  const requireSeenPrice = async (seen: string | null) => {
    const { data } = await price.refetch({ throwOnError: true });
    if (termsOf(data) === seen) return;
    setDialog(null);
    if (!data || !termsOf(data)) throw new Error(t('priceNotSet'));
    const button = t(hasAccess ? 'keepBtn' : 'subscribeBtn');
    throw new Error(t('errors.priceChanged', { amount: data.amount, currency: currencyOf(data), button }));
  };

  /** The server charges the default card, which may be another one by now. */
  const requireChosenCard = async () => {
    const saved = await refetchPaymentMethods();
    setCards(saved);
    const card = saved.find(({ id }) => id === selectedCardId);
    if (card ? card.isDefault : saved.length === 0) return;
    if (!card || !(await setDefaultPaymentMethod(card.id))) throw new Error(t('errors.cardNotSelected'));
    setCards(await refetchPaymentMethods());
  };

  const offerCards = async () => {
    const saved = await refetchPaymentMethods();
    setCards(saved);
    selectCard((getDefaultPaymentMethod(saved) ?? saved[0])?.id ?? null);
    setSeenTerms(terms);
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
      } else if (isFan && price.data === undefined) {
        // Nobody buys at a price that they haven't seen.
        await price.refetch({ throwOnError: true });
      } else if (hasAccess) {
        await keep(artist);
      } else if (isFan) {
        await offerCards();
      } else await begin();
    });
  };

  const payWithSelectedCard = () =>
    submit(() =>
      begin(async () => {
        await requireSeenPrice(seenTerms);
        await requireChosenCard();
      }),
    );

  const confirmCancel = () =>
    submit(async () => {
      try {
        if (!artist) throw new Error(t('errors.missingProfile'));
        await sendAndCheck(
          () => cancelSubscription(artist),
          async () => {
            const left = await findAccess(artist.id);
            return !left || left.cancelAtPeriodEnd === true;
          },
        );
        setDialog(isOnScreen() ? 'cancelled' : null);
      } catch (error) {
        setDialog(null);
        throw error;
      }
    });

  return {
    isFan,
    isSubscribed,
    /** Cancelled, and still open: it can be kept without paying anything now. */
    isEnding,
    paidUntil: hasAccess && !isInvoicePaid ? subscription?.periodEnd || subscription?.paidThrough : null,
    price: { ...price, isSet: terms !== null },
    /** "open" until it is paid. */
    invoice: isInvoicePaid ? ('paid' as const) : isInvoiceOpen ? ('open' as const) : null,
    reopenInvoice: () => invoice && openInvoice(invoice.url),
    errorMessage: errorMessage || invoiceError,
    isSubmitting,
    // Until it is known whether there is a subscription, and whether it is ending, a press could mean anything.
    isActionLoading:
      isSubmitting || profile.isLoading || subscriptions.isLoading || (mustSeePrice && price.isLoading),
    isActionDisabled:
      isInvoicePaid || isInvoiceOpen || (mustPay && price.data !== undefined && terms === null),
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
