import { useRef, useState } from 'react';
import { canceledError } from '#/core/api/appError';
import { isAnswerLost, sendAndCheck } from '#/core/api/onceSender';
import { useSubmission } from '#/core/api/useSubmission';
import { rememberPerson } from '#/core/session/personLeaves';
import { isArtistOrBrandRole } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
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
import type { ArtistSubscription, SubscriptionPrice } from './records';
import { findSubscription, useArtistSubscription } from './subscribedArtists';
import { INVOICE_INTERVAL_MS, useInvoice } from './useInvoice';

export const currencyOf = ({ currency }: SubscriptionPrice) => currency?.toUpperCase() || 'DKK';

/** What a month costs, to compare. Null while nobody can subscribe. */
const termsOf = (price?: SubscriptionPrice | null) =>
  price?.isActive && price.amount > 0 ? `${price.amount} ${price.currency}` : null;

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
  const isFan = !isArtistOrBrandRole(useSession().user?.role);
  const { submit, isSubmitting, errorMessage } = useSubmission();
  const [dialog, setDialog] = useState<Dialog | null>(null);
  const [cards, setCards] = useState<PaymentMethod[]>([]);
  const [selectedCardId, selectCard] = useState<string | null>(null);
  /** Kept until an answer has come. */
  const requestId = useRef<string | null>(null);
  /** What stood on the screen when the person chose to subscribe. */
  const [seenTerms, setSeenTerms] = useState<string | null>(null);

  const price = useArtistSubscriptionPrice(isFan && artist ? artist.id : null);
  const terms = termsOf(price.data);
  const hasAccess = useArtistSubscription(artist?.name ?? '', artist?.id) && artist !== null;
  const invoice = useInvoice({
    hasAccess,
    terms,
    askForPrice: price.refetch,
    onPaid: () => isOnScreen() && onSubscribed(),
  });

  const subscriptions = useMySubscriptions({ refetchInterval: invoice.isAwaited && INVOICE_INTERVAL_MS });
  const subscription = findSubscription(subscriptions.data, artist?.id);
  const isEnding = hasAccess && subscription?.cancelAtPeriodEnd === true;
  const isSubscribed = hasAccess && !isEnding && !invoice.isPaid;
  const mustPay = isFan && !hasAccess;
  const mustSeePrice = isFan && !isSubscribed;

  const goOn = ({ hasAccess: isOpen, invoiceUrl, message }: Outcome) => {
    setDialog(null);
    if (isOpen) {
      if (isOnScreen()) onSubscribed();
    } else if (!invoiceUrl) {
      throw new Error(message || t('errors.subscribeFailed'));
    } else if (isOnScreen()) {
      invoice.begin(invoiceUrl, seenTerms);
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
    paidUntil: hasAccess && !invoice.isPaid ? subscription?.periodEnd || subscription?.paidThrough : null,
    price: { ...price, isSet: terms !== null },
    /** "open" until it is paid. */
    invoice: invoice.isPaid ? ('paid' as const) : invoice.isOpen ? ('open' as const) : null,
    reopenInvoice: invoice.reopen,
    errorMessage: errorMessage || invoice.errorMessage,
    isSubmitting,
    // Until it is known whether there is a subscription, and whether it is ending, a press could mean anything.
    isActionLoading:
      isSubmitting || profile.isLoading || subscriptions.isLoading || (mustSeePrice && price.isLoading),
    isActionDisabled:
      invoice.isPaid || invoice.isOpen || (mustPay && price.data !== undefined && terms === null),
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
