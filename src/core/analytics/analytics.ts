import { getEnv } from '#/core/api/configuration';
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { onPersonLeaves } from '#/core/session/personLeaves';
import { secureStoreStorage } from '#/core/storage/secureStoreStorage';
import { type AnalyticsUserTraits, productAnalytics } from '#/platform/productAnalytics';
import { createAnalyticsClient } from './analyticsClient';

const CONSENT_KEY = SECURE_STORE_KEYS.ANALYTICS_CONSENT;
const GRANTED = 'granted';
const DENIED = 'denied';

const configuredEnvironment = getEnv('APP_ENV') ?? getEnv('ENVIRONMENT') ?? 'production';

export const analytics = createAnalyticsClient({
  environment: ['production', 'staging'].includes(configuredEnvironment)
    ? configuredEnvironment
    : 'development',
  service: productAnalytics,
});

onPersonLeaves(analytics.reset);

/** Starts the service for a user who has consented in an earlier run. */
export async function initMobileAnalytics(): Promise<void> {
  const apiKey = getEnv('AMPLITUDE_API_KEY');
  if (!apiKey) {
    // No warning: in a development build, its bar would lie over the tabs.
    console.info('AMPLITUDE_API_KEY is not set: usage is not reported.');
    return;
  }
  const consent = await secureStoreStorage.getItem(CONSENT_KEY).catch(() => null);
  // A consent given while this was read stands.
  if (consent === GRANTED) analytics.setConsent(true);
  analytics.init(apiKey);
}

export async function grantMobileAnalyticsConsent(): Promise<void> {
  await secureStoreStorage.setItem(CONSENT_KEY, GRANTED);
  analytics.setConsent(true);
}

/** For a screen where people choose. None asks yet: signing in counts as consent. */
export async function denyMobileAnalyticsConsent(): Promise<void> {
  await secureStoreStorage.setItem(CONSENT_KEY, DENIED);
  analytics.setConsent(false);
}

export function trackMobileLogin(traits: AnalyticsUserTraits, isNewUser: boolean): void {
  analytics.identify(traits);
  analytics.track('login_completed', { method: 'otp', user_role: traits.role, is_new_user: isNewUser });
}

export function trackMobileSignup(traits: AnalyticsUserTraits): void {
  analytics.identify(traits);
  analytics.track('signup_completed', { method: 'otp', user_role: traits.role });
}
