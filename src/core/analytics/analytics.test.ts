/*
 * Tests when usage events may reach the analytics service, and what is taken out of them first.
 * The platform's service is replaced by mocks, so each expectation is about which calls got
 * through. The first three tests build their own client with `createAnalyticsClient` and so start
 * without key, consent or a pending reset. The last one runs the shared client of `./analytics`
 * together with the stored consent and the session, and its steps build on one another.
 */
import * as SecureStore from 'expo-secure-store';
import { clearSavedSession } from '#/core/session/sessionStore';
import { signIn } from '#/core/testing/session';
import { productAnalytics } from '#/platform/productAnalytics';
import { grantMobileAnalyticsConsent, initMobileAnalytics, trackMobileLogin } from './analytics';
import { createAnalyticsClient } from './analyticsClient';

// Jest lifts this call above the imports. That matters here, because `./analytics` hands
// `productAnalytics` to its client as soon as it is loaded, and must already find the mock.
jest.mock('#/platform/productAnalytics', () => ({
  productAnalytics: {
    init: jest.fn(),
    track: jest.fn(),
    identify: jest.fn(),
    reset: jest.fn(),
    setOptOut: jest.fn(),
  },
}));
const service = jest.mocked(productAnalytics);
const ANNA = { userId: 'anna', role: 'fan', profileId: 'profile' };

// The mocks are shared by all the tests, and many expectations count calls, so the counts have to
// start from zero each time. This clears recorded calls only; it doesn't touch the state inside a
// client.
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

test('nothing is sent before there are a key and a consent; then platform and environment come along', () => {
  const client = createAnalyticsClient({ environment: 'staging', service });
  // Run again at each stage below, so that the same two calls show what the current mix of key and
  // consent lets through.
  const use = () => {
    client.identify(ANNA);
    client.track('login_completed', { method: 'otp', user_role: 'fan', is_new_user: false });
  };
  use();
  // A key alone doesn't start the service: `start` returns early while the consent is missing.
  client.init('key');
  use();
  // Goes through every mocked operation, so even an early `setOptOut` or `reset` would fail here.
  for (const operation of Object.values(service)) expect(operation).not.toHaveBeenCalled();

  // The second of the two conditions is met now, and this call starts the service with the key
  // kept from before. The two earlier rounds of `use` are not made up for.
  client.setConsent(true);
  use();
  expect(service.init).toHaveBeenCalledWith('key');
  expect(service.identify).toHaveBeenCalledWith(ANNA);
  expect(service.track).toHaveBeenCalledWith('login_completed', {
    method: 'otp',
    user_role: 'fan',
    is_new_user: false,
    platform: 'mobile',
    environment: 'staging',
  });

  // Withdrawing does two things: it opts the service out and makes it forget the person. The
  // single reset counted below also shows that starting caused none, since nobody had left before.
  client.setConsent(false);
  expect(service.setOptOut).toHaveBeenLastCalledWith(true);
  expect(service.reset).toHaveBeenCalledTimes(1);
  use();
  // Still the one event from the consented round: the two before the start and the one after the
  // withdrawal were dropped.
  expect(service.track).toHaveBeenCalledTimes(1);

  // A renewed consent lifts the opt-out but must not initialize the service a second time.
  client.setConsent(true);
  expect(service.init).toHaveBeenCalledTimes(1);
  expect(service.setOptOut).toHaveBeenLastCalledWith(false);
});

test('personal data are left out, by name and by look', () => {
  const client = createAnalyticsClient({ environment: 'production', service });
  client.init('key');
  client.setConsent(true);
  // `as const` keeps 'video' and 'manual' as literal types, which the event's type asks for; as
  // plain strings they wouldn't compile.
  const harmless = { content_type: 'video', trigger: 'manual', content_id: '7' } as const;
  // One case for each way of being caught: a name in other case, a name with spaces around it, and
  // an allowed name whose value, once trimmed, looks like an email address. The value 'x' is
  // harmless, so the first two can only be dropped by name.
  const personal = { Email: 'x', ' token ': 'x', post_type: ' anna@example.org ' };
  // Spread properties escape the compiler's check for undeclared names, so the filter has to work
  // at run time.
  client.track('playback_started', { ...harmless, ...personal });
  expect(service.track).toHaveBeenCalledWith('playback_started', {
    ...harmless,
    platform: 'mobile',
    environment: 'production',
  });
});

test('who leaves is forgotten, also when the service starts only afterwards', () => {
  const client = createAnalyticsClient({ environment: 'production', service });
  // With the service not started there is nothing to call yet; the client only remembers that a
  // person has to be forgotten.
  client.reset();
  expect(service.reset).not.toHaveBeenCalled();
  // The other order from the first test: consent first, then the key. Nothing starts until `init`
  // supplies the key, and the remembered reset is carried out then.
  client.setConsent(true);
  client.init('key');
  expect(service.reset).toHaveBeenCalledTimes(1);
  // Once the service runs, a reset goes straight through, which makes two in all.
  client.reset();
  expect(service.reset).toHaveBeenCalledTimes(2);
});

test('the first sign-in grants the consent, later starts find it, signing out forgets the person', async () => {
  // Without this key `initMobileAnalytics` would return before giving the client anything, and the
  // later consent would have no key to start with.
  globalThis.__TOLVENRIK_SETTINGS__ = { AMPLITUDE_API_KEY: 'key' };
  await initMobileAnalytics();
  // The key is now in the client, but no consent was stored, so the service stays off.
  expect(service.init).not.toHaveBeenCalled();

  signIn();
  // Stores the consent and then passes it to the client, which starts the service at once with the
  // key from `initMobileAnalytics`. It has to come before `trackMobileLogin`, whose calls would
  // otherwise be dropped and not repeated.
  await grantMobileAnalyticsConsent();
  trackMobileLogin(ANNA, true);
  expect(await SecureStore.getItemAsync('tolvenrik_analytics_consent')).toBe('granted');
  expect(service.identify).toHaveBeenCalledWith(ANNA);
  // Only the properties that matter here are compared. 'production' is what `./analytics` falls
  // back to when neither `APP_ENV` nor `ENVIRONMENT` is set.
  expect(service.track).toHaveBeenCalledWith(
    'login_completed',
    expect.objectContaining({ is_new_user: true, environment: 'production' }),
  );

  // Nothing here calls the client directly: the reset arrives through `onPersonLeaves`, where
  // `./analytics` registers `analytics.reset` when it is loaded.
  await clearSavedSession();
  expect(service.reset).toHaveBeenCalledTimes(1);
  // Signing out forgets the person but not the consent, which stays stored for
  // `initMobileAnalytics` to find at the next start.
  expect(await SecureStore.getItemAsync('tolvenrik_analytics_consent')).toBe('granted');
});
