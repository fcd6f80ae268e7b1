import { useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { artistPicture } from '#/core/images/artistPicture';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { showNotice } from '#/core/notices/noticeStore';
import { isFanRole } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Loader } from '#/design/components/Loader';
import { SubscribeToUnlockModal } from '#/features/payments/subscriptions/components/SubscribeToUnlockModal';
import { useProfile } from '#/features/profiles/queries';
import { ScreenWithTabBar } from '#/features/tabs/ScreenWithTabBar';
import { unlockConversation } from '../chatsStore';
import { BundleShop } from './BundleShop';
import { DmAccess } from './DmAccess';
import { takeOrder } from './lastOrder';
import { useDmAccess } from './useDmAccess';
import { useThread } from './useThread';

/** Where fans get to write to an artist. Artists and brands just write. */
export function DmAccessScreen() {
  const params = useLocalSearchParams();
  const id = getRouteParam(params.id) ?? '';
  const profile = useProfile(id || null).data;
  const startsWithBundles = getRouteParam(params.bundles) === '1';
  // What a link says of the artist bridges the wait; whom one pays is decided by the id.
  const artist = {
    id,
    name: profile?.fullName || profile?.username || getRouteParam(params.name) || '',
    avatar: profile?.profilePicture || getRouteParam(params.avatar) || '',
  };
  if (!isFanRole(useSession().user?.role)) return <ThreadInstead artist={artist} />;
  return (
    <ScreenWithTabBar activeTab={BOTTOM_TABS.CHATS}>
      <Access key={`${id} ${startsWithBundles}`} artist={artist} startsWithBundles={startsWithBundles} />
    </ScreenWithTabBar>
  );
}

interface Artist {
  id: string;
  name: string;
  avatar: string;
}

function ThreadInstead({ artist }: { artist: Artist }) {
  const open = useEffectEvent(useThread(artist).open);
  useEffect(() => open(), []);
  return <Loader fullScreen />;
}

function Access({ artist, startsWithBundles }: { artist: Artist; startsWithBundles: boolean }) {
  const t = useTranslation('Chats.dmAccess');
  const router = useRouter();
  const thread = useThread(artist);
  const { id, name, avatar } = artist;
  const access = useDmAccess({
    artistId: id,
    startsWithBundles,
    onOpen(isNew) {
      if (isNew) unlockConversation({ profileId: id, name: name || t('artistFallback'), avatar });
      const paid = takeOrder(id);
      if (paid) {
        const messages = t('messageCount', { count: paid.messageCount });
        showNotice('Chats.dmAccess.paid', { messages, price: `${paid.price} ${paid.currency}` });
      }
      thread.open();
    },
  });
  const goBack = () => {
    if (!id || thread.isBelow()) navigateBackOrReplace(router, ROUTES.FEED);
    else router.dismissTo({ pathname: ROUTES.ARTIST_PROFILE, params: { ...artist, profileId: id } });
  };

  if (!access.isReady) return <Loader fullScreen />;
  return (
    <>
      <DmAccess
        artistName={name}
        artistImage={artistPicture(avatar)}
        showsOffers={access.bundles === null}
        errorMessage={access.errorMessage}
        openPurchase={access.purchase.openPurchase}
        onBack={goBack}
      >
        {access.bundles ? (
          <BundleShop
            // A name that comes late moves the rows: they take no press for a moment, as if they were new.
            key={name}
            bundles={access.bundles}
            purchase={access.purchase}
            onAddPaymentMethod={() => router.push(ROUTES.SETTINGS_PAYMENT_METHODS)}
          />
        ) : (
          <Button
            size="lg"
            title={t('unlockBtn')}
            loading={access.isLoadingBundles}
            onPress={() => void access.showBundles()}
          />
        )}
      </DmAccess>
      <SubscribeToUnlockModal
        visible={access.isAskingToSubscribe}
        onClose={access.closeQuestion}
        onSubscribe={() => {
          access.closeQuestion();
          router.push({ pathname: ROUTES.ARTIST_SUBSCRIPTION, params: { ...artist, from: 'dm-access' } });
        }}
      />
    </>
  );
}
