// All entries that the app stores. Whoever adds one decides whose it is: what is a person's goes at the end of their
// session, also when the module that wrote it wasn't loaded since.

/** A person's entries in secure storage. */
export const PERSONS_SECURE_KEYS = {
  ONBOARDING: 'tolvenrik.onboarding',
  ONBOARDING_PROFILE_ID: 'tolvenrik.onboarding.profileId',
  PROFILE_IN_SETUP: 'tolvenrik.onboarding.profileInSetup',
  ARTIST_GENRE_IDS: 'tolvenrik.artist-genre-ids',
  ARTIST_SETUP_DRAFT: 'tolvenrik.artist-setup-draft',
  UPLOADS: 'tolvenrik.uploads',
  OPEN_FORMS: 'tolvenrik.open-forms',
  UNSENT_MESSAGES: 'tolvenrik.unsent-messages',
  CARD_SETUP: 'tolvenrik.card-setup',
} as const;

/** What somebody has written. It waits for them when their session has run out, and goes when they sign out. */
const WRITTEN_KEYS: readonly string[] = [
  PERSONS_SECURE_KEYS.UPLOADS,
  PERSONS_SECURE_KEYS.OPEN_FORMS,
  PERSONS_SECURE_KEYS.UNSENT_MESSAGES,
];

export const goesWithPerson = (key: string, mayReturn: boolean) => !mayReturn || !WRITTEN_KEYS.includes(key);

/** Everything in secure storage: these stay for whoever uses the phone next, apart from the session, which ends itself. */
export const SECURE_STORE_KEYS = {
  ...PERSONS_SECURE_KEYS,
  SESSION: 'tolvenrik.session',
  APPEARANCE: 'tolvenrik.appearance',
  NOTIFICATION_SETTINGS: 'tolvenrik.notification-settings',
  HAPTIC_SETTINGS: 'tolvenrik.haptic-settings',
  VIDEO_SETTINGS: 'tolvenrik.video-settings',
  PUSH_NOTIFICATION_PERMISSION: 'pushNotificationPermission',
  /** Whether anybody was asked for it on this phone. */
  NOTIFICATION_QUESTION: 'tolvenrik.notification-question',
  /** Of somebody who isn't signed in yet. */
  GOOGLE_SIGN_IN: 'tolvenrik.google-sign-in',
  /** Of somebody who looks for it in their mail. */
  AWAITED_CODE: 'tolvenrik.awaited-code',
  ANALYTICS_CONSENT: 'tolvenrik_analytics_consent',
} as const;

export type SecureStoreKey = (typeof SECURE_STORE_KEYS)[keyof typeof SECURE_STORE_KEYS];

/** A person's entries in plain storage, which is for what isn't secret. */
export const PERSONS_PLAIN_KEYS = {
  QUERY_CACHE: 'tolvenrik.query-cache',
  NOTIFICATIONS: (userId: string) => `notifications_cache_${userId}`,
} as const;

/** In plain storage, and for whoever uses the phone next. */
export const DEVICE_PLAIN_KEYS = {
  RECENT_SEARCHES: 'tolvenrik_recent_searches',
  FOLLOWED_TAPS: 'tolvenrik.followed-taps',
  /** Somebody has signed out, and the system has yet to drop this device's push token. */
  FORMER_PUSH_TOKEN: 'tolvenrik.former-push-token',
} as const;
