import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { explain } from '#/core/api/explain';
import { isUnderWay } from '#/core/api/underWay';
import { useSubmission } from '#/core/api/useSubmission';
import { refetchMySubscriptions } from '#/features/payments/subscriptions/queries';
import { useArtistSubscription } from '#/features/payments/subscriptions/subscribedArtists';
import { useDmAccessStatus } from './queries';
import { purchaseFrom, useBundlePurchase } from './useBundlePurchase';

interface DmAccessOptions {
  artistId: string;
  /** Whoever wants to buy isn't told first what messages are good for. */
  startsWithBundles: boolean;
  /** Called once there is something to write with, and only while the screen is looked at. */
  onOpen: (isNew: boolean) => void;
}

/** A fan's way to an artist's messages: what they offer, the subscription that they need, and the bundles. */
export function useDmAccess({ artistId, startsWithBundles, onOpen }: DmAccessOptions) {
  const isFocused = useIsFocused();
  const navigation = useNavigation();
  const { submit, isSubmitting, errorMessage } = useSubmission();
  // Who has left while paying comes back to that.
  const [startsInShop] = useState(() => startsWithBundles || isUnderWay(purchaseFrom(artistId)));
  const [isPreparing, setIsPreparing] = useState(startsInShop);
  const [isAskingToSubscribe, setIsAskingToSubscribe] = useState(false);
  const [lacksSubscription, setLacksSubscription] = useState(false);
  const isSubscribed = useArtistSubscription('', artistId);
  const [areBundlesShown, setAreBundlesShown] = useState(false);
  const access = useDmAccessStatus(artistId, { isAwaited: areBundlesShown && isFocused });
  const purchase = useBundlePurchase({
    artistId,
    isOnScreen: () => navigation.isFocused(),
    async askForAccess() {
      const { data } = await access.refetch({ throwOnError: true });
      return data ?? { canSend: false, bundles: [] };
    },
  });

  const { canSend = false, hasPurchased = false } = access.data ?? {};
  const canOpen = canSend && (hasPurchased || areBundlesShown);
  const open = useEffectEvent(() => onOpen(areBundlesShown));
  useEffect(() => {
    if (canOpen && isFocused) open();
  }, [canOpen, isFocused]);

  const showBundles = () =>
    submit(async () => {
      if (!artistId) throw new Error('Artist profile is unavailable.');
      const subscriptions = await refetchMySubscriptions();
      const isOpen = subscriptions.some((known) => known.artistProfileId === artistId && known.hasAccess);
      setLacksSubscription(!isOpen);
      setIsAskingToSubscribe(!isOpen);
      if (!isOpen) return;
      if (!access.data) await access.refetch({ throwOnError: true, cancelRefetch: false });
      setAreBundlesShown(true);
    });
  const prepare = useEffectEvent(() => showBundles().finally(() => setIsPreparing(false)));
  useEffect(() => {
    if (startsInShop) void prepare();
  }, [startsInShop]);

  // Who was asked to subscribe comes back for the bundles.
  const goOn = useEffectEvent(showBundles);
  const canGoOn = lacksSubscription && isSubscribed && isFocused;
  useEffect(() => {
    if (canGoOn) void goOn();
  }, [canGoOn]);

  const loadError = access.error && !access.data ? explain(access.error) : '';
  return {
    isReady: !canOpen && !isPreparing && (access.isFetched || !artistId),
    bundles: areBundlesShown ? (access.data?.bundles ?? []) : null,
    showBundles,
    isLoadingBundles: isSubmitting,
    errorMessage: errorMessage || purchase.errorMessage || loadError,
    isAskingToSubscribe,
    closeQuestion: () => setIsAskingToSubscribe(false),
    purchase,
  };
}
