import { useEffect } from 'react';
import { initMobileAnalytics } from '#/core/analytics/analytics';
import { hydrateSavedSession, useSessionStore } from '#/core/session/sessionStore';
import { initializeOnce } from '#/core/startup/initializeOnce';
import { hydrateSavedOnboarding, useOnboardingStore } from '#/features/accounts/onboarding/onboardingStore';
import { hydrateSavedNotificationSettings } from '#/features/notifications/notificationSettingsStore';
import { hydrateSavedVideoSettings } from '#/features/playback/videos/videoSettingsStore';

export const startSession = initializeOnce(hydrateSavedSession, 'Session initialization failed');
export const startOnboarding = initializeOnce(hydrateSavedOnboarding, 'Onboarding initialization failed');

/** Who is here, and how far they are: the app waits for both. */
export function useAppInitialize() {
  useEffect(() => {
    startSession();
    startOnboarding();
  }, []);

  return {
    hasSessionHydrated: useSessionStore((state) => state.hasHydrated),
    hasOnboardingHydrated: useOnboardingStore((state) => state.hasHydrated),
  };
}

const startNotificationSettings = initializeOnce(
  hydrateSavedNotificationSettings,
  'Notification settings initialization failed',
);
const startVideoSettings = initializeOnce(hydrateSavedVideoSettings, 'Video settings initialization failed');
const startAnalytics = initializeOnce(initMobileAnalytics, 'Analytics initialization failed');

/** What the first screen doesn't wait for. */
export function useBackgroundInitialize(): void {
  useEffect(() => {
    startNotificationSettings();
    startVideoSettings();
    startAnalytics();
  }, []);
}
