import { useRouter } from 'expo-router';
import { useState } from 'react';
import { useSubmissionWithNotice } from '#/core/api/useSubmission';
import { ROUTES } from '#/core/navigation/routes';
import { isArtistOrBrandRole, isFanRole } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { imageUri } from '#/features/catalogue/videos/mappers';
import { refetchMySubscriptions } from '#/features/payments/subscriptions/queries';
import { useArtistSubscription } from '#/features/payments/subscriptions/subscribedArtists';
import { useFreeSubscription } from '#/features/payments/subscriptions/useFreeSubscription';
import { useSubscribeToArtist } from '#/features/payments/subscriptions/useSubscribeToArtist';
import { useFollow } from '#/features/people/artists/useFollowing';
import { setSelectedArtist } from '#/features/profiles/selectedArtist';
import type { ArtistProfileView } from './artistProfileView';

/** What somebody can do on another artist's page. */
export function useVisitorActions({ profileId, userId, name, avatar }: ArtistProfileView) {
  const router = useRouter();
  const role = useSession().user?.role;
  const id = profileId ?? null;
  const { isFollowing, toggleFollow } = useFollow(id);
  const openSubscription = useSubscribeToArtist();
  const hasAccess = useArtistSubscription(name, id);
  const { isSubscribed, toggleSubscription } = useFreeSubscription({ id, name });
  const { submit, isWanted } = useSubmissionWithNotice();
  const [isAskingForMessages, setIsAskingForMessages] = useState(false);
  const artist = { id: profileId, profileId, name, avatar: imageUri(avatar) ?? undefined };

  /** What was paid for elsewhere isn't known on this phone yet. */
  const checkAccess = async () => {
    const subscriptions = await refetchMySubscriptions();
    const isOpen = subscriptions.some((known) => known.artistProfileId === id && known.hasAccess);
    if (!isWanted()) return;
    if (isOpen) router.push({ pathname: ROUTES.DM_ACCESS, params: artist });
    else setIsAskingForMessages(true);
  };

  return {
    isFollowing,
    hasAccess,
    /** Fans see on the next screen whether it is ending. */
    isSubscribed: isArtistOrBrandRole(role) ? isSubscribed : hasAccess,

    onFollow: toggleFollow,
    onSubscribe: () => {
      if (isArtistOrBrandRole(role)) toggleSubscription();
      else openSubscription(name, { id: profileId, avatar });
    },
    onDonate: () => {
      setSelectedArtist({ id: profileId, userId, name, avatar });
      router.push({ pathname: ROUTES.DONATION, params: { id: profileId } });
    },
    onMessage: () => {
      if (id === null) return;
      if (!isFanRole(role)) router.push({ pathname: ROUTES.DIRECT_MESSAGE, params: artist });
      else if (hasAccess) router.push({ pathname: ROUTES.DM_ACCESS, params: artist });
      else void submit(checkAccess);
    },

    /** Whether a fan is asked to subscribe, to be able to write. */
    isAskingForMessages,
    closeQuestion: () => setIsAskingForMessages(false),
    subscribeForMessages: () => {
      setIsAskingForMessages(false);
      router.push({ pathname: ROUTES.ARTIST_SUBSCRIPTION, params: { ...artist, from: 'dm-access' } });
    },
  };
}
