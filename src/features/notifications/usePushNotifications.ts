import { useEffect, useEffectEvent } from 'react';
import { onPersonLeaves } from '#/core/session/personLeaves';
import { useSession } from '#/core/session/sessionStore';
import { ONBOARDING_STEPS, useOnboardingStore } from '#/features/accounts/onboarding/onboardingStore';
import { clearSystemNotifications, presentNotifications } from '#/platform/systemNotifications';
import { isToldAlready } from './alerts/pushOrAlert';
import { askForNotificationsOnce } from './push/askAtStart';
import { keepUnregistered } from './push/formerToken';
import { keepRegistered } from './push/keepRegistered';
import { safePushErrorCode } from './push/pushErrorCode';
import { useNotificationTaps } from './push/useNotificationTaps';
import { registerDevice } from './registerDevice';

presentNotifications(isToldAlready);
onPersonLeaves(clearSystemNotifications);

/** Registers this device for push while somebody is signed in, and opens what a tapped notification is about. */
export function usePushNotifications(): void {
  const { user, isAuthenticated } = useSession();
  const userId = isAuthenticated ? user?.id : undefined;
  const step = useOnboardingStore((state) => state.currentStep);
  // Whoever is at this step is being asked: the answer may bring a token.
  const isBeingAsked = step === ONBOARDING_STEPS.NOTIFICATIONS;

  useEffect(() => {
    if (!userId) return keepUnregistered();
    if (!isBeingAsked) return keepRegistered(userId);
  }, [userId, isBeingAsked]);

  const askAtStart = useEffectEvent(async () => {
    // Who has a profile and no step has been through the steps before.
    const isSetUp = step === null ? Boolean(user?.profileId) : step === ONBOARDING_STEPS.COMPLETE;
    if (!userId || !isSetUp) return;
    if (await askForNotificationsOnce()) await registerDevice();
  });
  useEffect(() => {
    askAtStart().catch((error: unknown) => {
      console.warn('Failed to ask for notifications', { code: safePushErrorCode(error) });
    });
  }, []);

  useNotificationTaps();
}
