/** The app's entries in secure storage. */
export const SECURE_STORE_KEYS = {
  PUSH_NOTIFICATION_PERMISSION: 'pushNotificationPermission',
  SESSION: 'tolvenrik.session',
  ONBOARDING: 'tolvenrik.onboarding',
  ONBOARDING_PROFILE_ID: 'tolvenrik.onboarding.profileId',
  PROFILE_IN_SETUP: 'tolvenrik.onboarding.profileInSetup',
  APPEARANCE: 'tolvenrik.appearance',
  NOTIFICATION_SETTINGS: 'tolvenrik.notification-settings',
  HAPTIC_SETTINGS: 'tolvenrik.haptic-settings',
  VIDEO_SETTINGS: 'tolvenrik.video-settings',
  ARTIST_GENRE_IDS: 'tolvenrik.artist-genre-ids',
  ARTIST_SETUP_DRAFT: 'tolvenrik.artist-setup-draft',
} as const;
