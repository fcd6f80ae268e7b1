/*
 * Takes the last press and each later one down the same path: wait for the ids of earlier runs,
 * drop what was followed or is for somebody else, remember the id, then navigate or uncover what
 * is already there. The effect listens only while navigation is ready, somebody is signed in and
 * the screen isn't one of those before the app. Leaving such a screen makes it look at the last
 * press again.
 */
import {
  type Href,
  useGlobalSearchParams,
  usePathname,
  useRootNavigationState,
  useRouter,
} from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { ROUTES } from '#/core/navigation/routes';
import { useSession } from '#/core/session/sessionStore';
import { isPlayerCovered } from '#/design/playerCover';
import { useParticipantId } from '#/features/chat/participants';
import { uncoverThread } from '#/features/chat/thread/uncoverThread';
import {
  forgetLastNotificationTap,
  getLastNotificationTap,
  type NotificationTap,
  onNotificationTap,
} from '#/platform/systemNotifications';
import { handleNotificationPress } from '../press/handleNotificationPress';
import { isOnShow } from '../press/isOnShow';
import { isFollowed, recallFollowed, rememberFollowed } from './followedTaps';
import { isTapOf, toTappedNotification } from './tappedNotification';

const BEFORE_THE_APP: readonly string[] = [ROUTES.ROOT, ROUTES.SIGN_UP];

/** A press on one of the system's notifications opens what it is about, once, and only for whom it was. */
export function useNotificationTaps(): void {
  const router = useRouter();
  const userId = useSession().user?.id;
  const participantId = useParticipantId();
  const isReady = useRootNavigationState()?.key !== undefined;
  const pathname = usePathname();
  const params = useGlobalSearchParams();
  const isOutside = BEFORE_THE_APP.includes(pathname);
  const isActive = isReady && !isOutside && userId !== undefined && participantId !== null;

  // As an effect event it reads the latest path, params and ids, so the effect needn't subscribe
  // anew at each navigation.
  const open = useEffectEvent((tap: NotificationTap | null) => {
    if (!tap || isFollowed(tap.id) || !userId || !participantId) return;
    const notification = toTappedNotification(tap);
    if (!notification || !isTapOf(tap, userId, participantId)) return;
    // Only after the checks: a press meant for another person stays unfollowed and can still open
    // once they are signed in.
    rememberFollowed(tap.id);
    const push = (href: Href) => {
      // What lies below a window isn't seen, and waits. A fan at a glance is nothing but such a window.
      const isSeen = pathname === ROUTES.USER_PROFILE || !isPlayerCovered();
      if (!isSeen || !isOnShow(href, { pathname, params }, participantId)) router.push(href);
      else uncoverThread();
    };
    handleNotificationPress(notification, { push });
    forgetLastNotificationTap();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the next person looks at the last tap again
  useEffect(() => {
    if (!isActive) return;
    let isLive = true;
    const follow = async (getTap: () => NotificationTap | null) => {
      // Until this is done, `isFollowed` doesn't know the presses of earlier runs. The person may
      // change during the wait, hence the look at `isLive` after it.
      await recallFollowed();
      try {
        // `getTap` is called inside the try, so that its failure is logged too and doesn't end as
        // an unhandled rejection.
        if (isLive) open(getTap());
      } catch (error) {
        console.error('Failed to get last notification:', messageOf(error));
      }
    };
    void follow(getLastNotificationTap);
    const stop = onNotificationTap((tap) => void follow(() => tap));
    return () => {
      isLive = false;
      stop();
    };
  }, [isActive, userId, participantId]);
}
