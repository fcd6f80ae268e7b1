import { useRouter } from 'expo-router';
import { useEffect, useRef } from 'react';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { useSession } from '#/core/session/sessionStore';
import { useMiniPlayer } from './useMiniPlayer';

/** Where a tap on the music notification leads: to the player, over the screen that was open before. */
export function NotificationClickScreen() {
  const router = useRouter();
  const { isAuthenticated } = useSession();
  const { currentSong, openFullPlayer } = useMiniPlayer();

  const hasLeft = useRef(false);

  useEffect(() => {
    // Going back a second time would close the screen that the person came from.
    if (hasLeft.current) return;
    hasLeft.current = true;
    if (currentSong) openFullPlayer();
    if (isAuthenticated) navigateBackOrReplace(router, ROUTES.FEED);
    else router.replace(ROUTES.SIGN_UP);
  }, [currentSong, openFullPlayer, isAuthenticated, router]);

  return null;
}
