/*
 * Derives the app's settings from the one address at which it reaches this back end, so that API,
 * web site and Google sign-in all lead to the same origin.
 */
import type { SettingName } from '../src/core/api/configuration';
import { CONSENT_PATH, TOKEN_PATH } from './google/consent';
import { CLIENT_ID } from './google/idTokens';
import { WEB_SITE_PATH } from './http/webSite';

/** What the app must know to talk to this back end at an address of its. */
export function settingsFor(
  { origin, hostname }: URL,
  documentsPort: number,
): Partial<Record<SettingName, string>> {
  // An origin ends without a slash, so the paths must bring their own. The hostname carries no
  // port, which is why the documents' port can be appended to it.
  return {
    APP_ENV: 'development',
    API_URL: origin,
    WEB_URL: origin,
    TOLVENRIK_URL: origin + WEB_SITE_PATH,
    SUPPORT_EMAIL: 'support@tolvenrik.example',
    GOOGLE_PLACE_API_KEY: 'stand-in',
    GOOGLE_PLACE_API_URL: origin,
    GOOGLE_CLIENT_ID: CLIENT_ID,
    GOOGLE_CONSENT_URL: origin + CONSENT_PATH,
    GOOGLE_TOKEN_URL: origin + TOKEN_PATH,
    FIREBASE_API_KEY: 'stand-in',
    FIREBASE_AUTH_DOMAIN: hostname,
    FIREBASE_PROJECT_ID: 'tolvenrik',
    FIREBASE_STORAGE_BUCKET: 'tolvenrik',
    FIREBASE_MESSAGING_SENDER_ID: 'stand-in',
    FIREBASE_APP_ID: 'stand-in',
    FIREBASE_MEASUREMENT_ID: 'stand-in',
    FIRESTORE_EMULATOR_HOST: `${hostname}:${documentsPort}`,
  };
}
