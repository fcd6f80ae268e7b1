/*
 * Keeps the native splash up until the fonts have loaded or failed and both the session and the
 * onboarding have hydrated, then draws the app. The screens, the mini player and the notification
 * alert each have their own boundary, so one of them failing leaves the others in place.
 */
import * as NativeSplash from 'expo-splash-screen';
import { type ReactNode, useEffect } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { InFront } from '#/core/navigation/inFront';
import { Fallible } from '#/design/components/Fallible';
import { NoticeHost } from '#/design/components/NoticeHost';
import { WithTopLayer } from '#/design/topLayer';
import { NotificationTopAlert } from '#/features/notifications/NotificationTopAlert';
import { GlobalMiniPlayer } from '#/features/playback/GlobalMiniPlayer';
import { useMiniPlayer } from '#/features/playback/useMiniPlayer';
import { AppProviders } from './AppProviders';
import { usePoppinsFonts } from './fonts';
import { RootNavigator } from './RootNavigator';
import { useAppInitialize, useBackgroundInitialize } from './startUp';

const ignore = () => {};

// Runs when the module loads: from an effect it could come too late, after the splash has hidden
// itself.
NativeSplash.preventAutoHideAsync().catch(ignore);

export function RootLayout() {
  const [hasFonts, fontError] = usePoppinsFonts();
  const { hasSessionHydrated, hasOnboardingHydrated } = useAppInitialize();
  useBackgroundInitialize();

  // A font error counts as finished, so the app starts in other fonts instead of staying behind
  // the splash.
  const isReady = (hasFonts || fontError !== null) && hasSessionHydrated && hasOnboardingHydrated;

  useEffect(() => {
    // An effect follows the commit, so the splash goes only once the app's tree has replaced the
    // empty one.
    if (isReady) NativeSplash.hideAsync().catch(ignore);
  }, [isReady]);

  useEffect(() => {
    if (fontError) console.error('Fonts could not be loaded', messageOf(fontError));
  }, [fontError]);

  if (!isReady) return null;

  return (
    <AppProviders>
      <WithTopLayer>
        <BehindPlayer>
          <Fallible>
            <RootNavigator />
          </Fallible>
        </BehindPlayer>
        <Fallible isExtra>
          <GlobalMiniPlayer />
        </Fallible>
        <Fallible isExtra>
          <NotificationTopAlert />
        </Fallible>
        <NoticeHost />
      </WithTopLayer>
    </AppProviders>
  );
}

/**
 * Subscribes in a component of its own, so that opening the player doesn't draw the whole layout
 * again.
 */
function BehindPlayer({ children }: { children: ReactNode }) {
  const isPlayerOpen = useMiniPlayer(({ isFullPlayerOpen }) => isFullPlayerOpen);
  return <InFront when={!isPlayerOpen}>{children}</InFront>;
}
