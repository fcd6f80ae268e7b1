/*
 * Draws the stack and steers it through effects that watch the route, the session and the
 * onboarding step. From these comes a redirect target or none: with a target, the stack is reset
 * or dismissed to it; without one, the history of a signed-in person is cleaned. Other effects
 * save a completed onboarding, put the feed below a profile in set-up and clear the stack when a
 * person leaves. Redirecting and cleaning wait until the stack has a state.
 */
import { Stack, useGlobalSearchParams, useNavigationContainerRef, useRouter, useSegments } from 'expo-router';
import { useEffect, useRef } from 'react';
import { StatusBar } from 'react-native';
import { messageOf } from '#/core/api/messageOf';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { isAddArtistFlow } from '#/core/navigation/addArtistFlow';
import { onDismissToDomainSelection } from '#/core/navigation/back';
import { useBottomNav } from '#/core/navigation/bottomNav';
import { ROUTES } from '#/core/navigation/routes';
import { rememberPerson } from '#/core/session/personLeaves';
import { useSession } from '#/core/session/sessionStore';
import { useHasBeenDrawn } from '#/core/startup/useHasBeenDrawn';
import { getStatusBarStyle } from '#/design/theme/statusBarStyle';
import { useTheme } from '#/design/theme/ThemeProvider';
import { getOnboardingResumeRoute, useOnboardingStore } from '#/features/accounts/onboarding/onboardingStore';
import { getProfileInSetup } from '#/features/accounts/onboarding/profileInSetup';
import { usePushNotifications } from '#/features/notifications/usePushNotifications';
import { useSyncArtistSubscriptions } from '#/features/payments/subscriptions/useSyncArtistSubscriptions';
import { rememberFirstScreen } from '#/platform/browserHistory';
import { getHistoryReset } from './historyReset';
import { getEffectiveStep, getRedirectTarget } from './redirectRules';
import { putFeedBelow, resetStack, resetStackToStart, useStackState } from './rootStack';
import { StackScreen } from './StackScreen';

/** The one stack of screens, and the rules that keep it consistent with who is signed in. */
export function RootNavigator() {
  usePushNotifications();
  const { isDark, theme } = useTheme();
  const { isAuthenticated, user, hasHydrated } = useSession();
  const userId = isAuthenticated ? (user?.id ?? null) : null;
  const hasBeenDrawn = useHasBeenDrawn();
  // The argument has three meanings: undefined while it is too early, null when nobody is signed
  // in, otherwise the person's id. A hook can't be skipped, so the waiting is told by the value.
  useSyncArtistSubscriptions(hasHydrated && hasBeenDrawn ? userId : undefined);
  useNavigationRules();

  return (
    <>
      <StatusBar barStyle={getStatusBarStyle(isDark)} />
      <Stack
        screenLayout={({ children }) => <StackScreen>{children}</StackScreen>}
        screenOptions={{ headerShown: false, contentStyle: { backgroundColor: theme.colors.background } }}
      >
        <Stack.Screen name="feed" options={{ animation: 'none', gestureEnabled: false }} />
        <Stack.Screen name="video-player" options={{ animation: 'none', gestureEnabled: false }} />
        <Stack.Screen name="notification.click" options={{ animation: 'none' }} />
        {/* Nothing but a sheet: the screen before stays in sight. */}
        <Stack.Screen
          name="user-profile"
          options={{
            presentation: 'transparentModal',
            animation: 'none',
            contentStyle: { backgroundColor: 'transparent' },
          }}
        />
      </Stack>
    </>
  );
}

/**
 * React runs these effects in the order they are written, so within one commit a redirect comes
 * before the reset for a changed person.
 */
function useNavigationRules(): void {
  const router = useRouter();
  const segments = useSegments();
  const { source, mode } = useGlobalSearchParams();
  const isAddingArtist = isAddArtistFlow(source);
  const container = useNavigationContainerRef();
  const stack = useStackState(container);
  const { isAuthenticated: isSignedIn, user } = useSession();
  const { setActiveTab } = useBottomNav();
  const { currentStep, readFailed, completeOnboarding } = useOnboardingStore();

  // A signed-in person with no saved step can still get one here, as their profileId is looked at
  // too. Signed out, the saved step counts as it is.
  const step = isSignedIn ? getEffectiveStep(currentStep, user?.profileId) : currentStep;
  const isReady = stack !== undefined;
  const hasBeenDrawn = useHasBeenDrawn();
  // Any mode among the parameters counts as editing, whatever its value; only its absence means
  // that nothing is edited.
  const target = getRedirectTarget({
    segments,
    isAddingArtist,
    isEditing: mode !== undefined,
    isSignedIn,
    resumeRoute: getOnboardingResumeRoute(step, user?.role),
  });

  useEffect(() => {
    if (isReady && hasBeenDrawn) rememberFirstScreen(container);
  }, [isReady, hasBeenDrawn, container]);

  // A step that couldn't be read may come back at the next start: nothing is saved over it.
  const isNewlyComplete = currentStep === null && step !== null && !readFailed;
  // Acts when null is saved but the effective step isn't null. With the same two values and a
  // failed read, it does nothing.
  useEffect(() => {
    if (isNewlyComplete) completeOnboarding();
  }, [isNewlyComplete, completeOnboarding]);

  useEffect(() => {
    // A target found before the stack exists isn't lost: isReady is a dependency, so the effect
    // runs again once it does.
    if (!isReady || !target) return;
    if (target === ROUTES.ROOT) resetStackToStart(container);
    // Whatever lies above a screen that is there already was on the way to it.
    else router.dismissTo(target);
  }, [isReady, target, router, container]);

  useEffect(() => {
    if (!isReady) return;
    // Taken before the wait, so that an answer arriving after the person has left doesn't change
    // the stack of the next one.
    const isStillHere = rememberPerson();
    getProfileInSetup()
      .then((profileId) => profileId && isStillHere() && putFeedBelow(container))
      .catch((error: unknown) => console.warn('The profile in set-up is unknown', messageOf(error)));
  }, [isReady, container]);

  // Nothing of a person who leaves stays on the stack, nor does their tab, whoever comes next.
  const personId = isSignedIn ? user?.id : undefined;
  // Starts with the person of the first draw, so opening the app signed in resets nothing. From
  // nobody to person 7, only the tab is set; from 7 to nobody or to 8, the stack is reset too.
  const formerId = useRef(personId);
  useEffect(() => {
    if (formerId.current === personId) return;
    setActiveTab(BOTTOM_TABS.FEED);
    if (formerId.current) resetStackToStart(container);
    formerId.current = personId;
  }, [personId, setActiveTab, container]);

  // What the call returns becomes the effect's cleanup, so the arrow function has to return it.
  useEffect(() => onDismissToDomainSelection(() => resetStackToStart(container)), [container]);

  // On the way to a step, that step must still be there.
  const hasArrived = isSignedIn && !isAddingArtist && !target;
  // A reset changes the stack and so runs this again: getHistoryReset must give null for a cleaned
  // history, or it would never come to rest.
  useEffect(() => {
    const cleaned = stack && hasArrived ? getHistoryReset(stack.routes, stack.index) : null;
    if (cleaned) resetStack(container, cleaned);
  }, [stack, hasArrived, container]);
}
