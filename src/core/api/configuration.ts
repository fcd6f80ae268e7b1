// The bundler fills in only names that are written out in full, so every setting has a line here.
const BUILT_IN = {
  APP_ENV: process.env.EXPO_PUBLIC_APP_ENV,
  ENVIRONMENT: process.env.EXPO_PUBLIC_ENVIRONMENT,
  API_URL: process.env.EXPO_PUBLIC_API_URL,
  API_BASE_URL: process.env.EXPO_PUBLIC_API_BASE_URL,
  API_BASE_URL_DEV: process.env.EXPO_PUBLIC_API_BASE_URL_DEV,
  API_BASE_URL_TEST: process.env.EXPO_PUBLIC_API_BASE_URL_TEST,
  SERVER_URL: process.env.EXPO_PUBLIC_SERVER_URL,
  SERVER_URL_ANDROID: process.env.EXPO_PUBLIC_SERVER_URL_ANDROID,
  WEB_URL: process.env.EXPO_PUBLIC_WEB_URL,
  SHARE_BASE_URL: process.env.EXPO_PUBLIC_SHARE_BASE_URL,
  TOLVENRIK_URL: process.env.EXPO_PUBLIC_TOLVENRIK_URL,
  SUPPORT_EMAIL: process.env.EXPO_PUBLIC_SUPPORT_EMAIL,
  GOOGLE_PLACE_API_KEY: process.env.EXPO_PUBLIC_GOOGLE_PLACE_API_KEY,
  GOOGLE_PLACE_API_URL: process.env.EXPO_PUBLIC_GOOGLE_PLACE_API_URL,
  GOOGLE_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID,
  GOOGLE_CONSENT_URL: process.env.EXPO_PUBLIC_GOOGLE_CONSENT_URL,
  GOOGLE_TOKEN_URL: process.env.EXPO_PUBLIC_GOOGLE_TOKEN_URL,
  AMPLITUDE_API_KEY: process.env.EXPO_PUBLIC_AMPLITUDE_API_KEY,
  FIREBASE_API_KEY: process.env.EXPO_PUBLIC_FIREBASE_API_KEY,
  FIREBASE_AUTH_DOMAIN: process.env.EXPO_PUBLIC_FIREBASE_AUTH_DOMAIN,
  FIREBASE_PROJECT_ID: process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID,
  FIREBASE_STORAGE_BUCKET: process.env.EXPO_PUBLIC_FIREBASE_STORAGE_BUCKET,
  FIREBASE_MESSAGING_SENDER_ID: process.env.EXPO_PUBLIC_FIREBASE_MESSAGING_SENDER_ID,
  FIREBASE_APP_ID: process.env.EXPO_PUBLIC_FIREBASE_APP_ID,
  FIREBASE_MEASUREMENT_ID: process.env.EXPO_PUBLIC_FIREBASE_MEASUREMENT_ID,
  /** Host and port of a local document database; with it the app leaves the cloud alone. */
  FIRESTORE_EMULATOR_HOST: process.env.EXPO_PUBLIC_FIRESTORE_EMULATOR_HOST,
};

export type SettingName = keyof typeof BUILT_IN;

declare global {
  /** In a browser the server supplies the settings with the page, so that one build serves any back end. */
  var __TOLVENRIK_SETTINGS__: Partial<Record<SettingName, string>> | undefined;
}

/** A blank setting counts as absent, and one from the page is never replaced by the build's. */
export function getEnv(name: SettingName): string | undefined {
  const page = globalThis.__TOLVENRIK_SETTINGS__ ?? {};
  const value = name in page ? page[name] : BUILT_IN[name];
  return value?.trim() || undefined;
}

export const getEnvironmentName = (): string =>
  getEnv('APP_ENV') ?? getEnv('ENVIRONMENT') ?? process.env.NODE_ENV ?? 'production';

const BASE_URL_BY_ENVIRONMENT: Partial<Record<string, SettingName>> = {
  development: 'API_BASE_URL_DEV',
  test: 'API_BASE_URL_TEST',
};

/** Where the back end is, without a slash at the end. Undefined when no setting tells. */
export function getApiBaseUrl(): string | undefined {
  const url =
    getEnv('API_URL') ??
    getEnv(BASE_URL_BY_ENVIRONMENT[getEnvironmentName()] ?? 'API_BASE_URL') ??
    getEnv('API_BASE_URL') ??
    getEnv('SERVER_URL_ANDROID') ??
    getEnv('SERVER_URL');
  return url?.replace(/\/+$/, '');
}
