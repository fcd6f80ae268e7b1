/*
 * Stands between the app and the analytics service and decides which calls get through. `init` and
 * `setConsent` may come in either order; each records its part and then tries `start`, which acts
 * once both are there. From then on `identify` and `track` pass calls along for as long as the
 * consent lasts, and `track` first strips personal data from the properties. The state lives in
 * the closure, so each client made here has its own, and the methods work without `this`: `reset`
 * can be handed over as a bare callback.
 */
import type { AnalyticsUserTraits, ProductAnalytics } from '#/platform/productAnalytics';

/** The events and what each tells, besides platform and environment. */
export interface AnalyticsEvents {
  signup_completed: { method: 'otp'; user_role: string };
  login_completed: { method: 'otp'; user_role: string; is_new_user: boolean };
  playback_started: {
    content_type: 'video';
    trigger: 'manual' | 'autoplay';
    content_id?: string;
    post_type?: string;
  };
}

interface Options {
  environment: string;
  service: ProductAnalytics;
}

/** Sends nothing before there are both a key and the user's consent. What happens earlier isn't kept. */
export function createAnalyticsClient({ environment, service }: Options) {
  let apiKey: string | undefined;
  let hasConsent = false;
  // Never goes back to false: withdrawing the consent opts the service out but leaves it
  // initialized, so a later consent doesn't call `service.init` again.
  let isInitialized = false;
  // Set when `reset` comes before the service has started, and settled by `start`.
  let mustForgetPerson = false;

  // May run many times, since each `init` and each granted consent calls it. Only the first
  // complete run initializes the service, so a different key given after that has no effect on it.
  const start = () => {
    if (!apiKey || !hasConsent) return;
    if (!isInitialized) service.init(apiKey);
    isInitialized = true;
    // The service remembers people across restarts, also one who left before it was started.
    if (mustForgetPerson) service.reset();
    // Cleared so that a later `start`, after a renewed consent for instance, doesn't forget the
    // person who is signed in by then.
    mustForgetPerson = false;
    // Comes last, after any pending reset, and undoes the opt-out that an earlier withdrawal may
    // have left.
    service.setOptOut(false);
  };

  return {
    init(key: string) {
      apiKey = key;
      start();
    },
    setConsent(isGranted: boolean) {
      hasConsent = isGranted;
      if (isGranted) {
        start();
      } else if (isInitialized) {
        // Before the service is initialized there is nothing to opt out of, and recording the
        // refusal in `hasConsent` is enough to keep `start` from running.
        service.setOptOut(true);
        service.reset();
      }
    },
    identify(traits: AnalyticsUserTraits) {
      if (isInitialized && hasConsent) service.identify(traits);
    },
    // The type parameter ties the properties to the event's name, so 'login_completed' without
    // `is_new_user` doesn't compile.
    track<Name extends keyof AnalyticsEvents>(name: Name, properties: AnalyticsEvents[Name]) {
      if (!isInitialized || !hasConsent) return;
      // `platform` and `environment` come after the spread, so they win over properties of the
      // same name. They pass through the filter like the rest.
      service.track(name, sanitizeEventProperties({ ...properties, platform: 'mobile', environment }));
    },
    // Doesn't ask for consent: a person has to be forgotten even after the consent was withdrawn.
    // Before the start, the wish is kept for `start` to carry out.
    reset() {
      if (isInitialized) service.reset();
      else mustForgetPerson = true;
    },
  };
}

/**
 * Names are trimmed and put in lower case before they are looked up here, so an entry with a
 * capital letter would never match. The whole name must be equal: `content_id` passes although it
 * contains no less than an `id`.
 */
const PERSONAL_NAMES = [
  'email',
  'e_mail',
  'phone',
  'phone_number',
  'first_name',
  'last_name',
  'full_name',
  'name',
  'address',
  'ip',
  'ip_address',
  'ssn',
  'password',
  'token',
  'access_token',
  'refresh_token',
];
/**
 * Anchored at both ends, so the whole trimmed value has to have the form of an address: something,
 * an `@`, and a part with a dot in it, all without spaces.
 */
const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/**
 * Drops a property entirely, name and value, if either gives it away; the others keep their values
 * unchanged. It returns a new object and leaves the caller's alone.
 */
function sanitizeEventProperties(properties: Record<string, unknown>): Record<string, unknown> {
  const isHarmless = ([name, value]: [string, unknown]) =>
    !PERSONAL_NAMES.includes(name.trim().toLowerCase()) &&
    !(typeof value === 'string' && EMAIL.test(value.trim()));
  return Object.fromEntries(Object.entries(properties).filter(isHarmless));
}
