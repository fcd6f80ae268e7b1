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

  // The player closes when the screen below it changes, so it waits until this one has gone.
  useEffect(
    () => () => {
      const { currentSong, openFullPlayer } = useMiniPlayer.getState();
      if (currentSong) openFullPlayer();
    },
    [],
  );

  const hasLeft = useRef(false);

  useEffect(() => {
    // Going back a second time would close the screen that the person came from.
    if (hasLeft.current) return;
    hasLeft.current = true;
    if (isAuthenticated) navigateBackOrReplace(router, ROUTES.FEED);
    else router.replace(ROUTES.SIGN_UP);
  }, [isAuthenticated, router]);

  return null;
}
