/*
 * Checks how a setting is found: the page's value comes first, the build's counts only if the page
 * doesn't name the setting, and blanks are absent. The page's settings are a global, so they are
 * cleared after each test and can't leak into the next.
 */
import { readFileSync } from 'node:fs';
import { getApiBaseUrl, type getEnv } from './configuration';

afterEach(() => {
  globalThis.__TOLVENRIK_SETTINGS__ = undefined;
});

// Follows the fallbacks of `getApiBaseUrl`. Development without `API_BASE_URL_DEV` tries
// `API_BASE_URL` next, and then takes `SERVER_URL_ANDROID` before `SERVER_URL`.
test.each([
  ['nothing at all', {}, undefined],
  [
    'one address for everything',
    { API_URL: ' https://one.test/ ', APP_ENV: 'test', API_BASE_URL_TEST: 'https://t.test' },
    'https://one.test',
  ],
  [
    'staging',
    { APP_ENV: 'staging', API_BASE_URL: 'https://base.test', API_BASE_URL_DEV: 'https://dev.test' },
    'https://base.test',
  ],
  [
    'development',
    { APP_ENV: 'development', API_BASE_URL: 'https://base.test', API_BASE_URL_DEV: 'https://dev.test' },
    'https://dev.test',
  ],
  [
    'another spelling of it',
    { APP_ENV: 'Development', API_BASE_URL: 'https://base.test', API_BASE_URL_DEV: 'https://dev.test' },
    'https://base.test',
  ],
  [
    'a blank environment, then the second name',
    { APP_ENV: ' ', ENVIRONMENT: 'test', API_BASE_URL_TEST: 'https://t.test' },
    'https://t.test',
  ],
  [
    'development without its own address',
    { APP_ENV: 'development', SERVER_URL: 'https://last.test', SERVER_URL_ANDROID: 'https://android.test' },
    'https://android.test',
  ],
])('the back end’s address with %s', (_, settings, url) => {
  globalThis.__TOLVENRIK_SETTINGS__ = settings;
  expect(getApiBaseUrl()).toBe(url);
});

test('a blank setting of the page counts as absent, even if the build has one', () => {
  process.env.EXPO_PUBLIC_WEB_URL = 'https://built.test';
  // `BUILT_IN` reads `process.env` once, while the module loads, so only a fresh copy sees the
  // variable set above.
  jest.isolateModules(() => {
    const fresh = require('./configuration') as { getEnv: typeof getEnv };
    expect(fresh.getEnv('WEB_URL')).toBe('https://built.test');
    globalThis.__TOLVENRIK_SETTINGS__ = { WEB_URL: ' ' };
    expect(fresh.getEnv('WEB_URL')).toBeUndefined();
  });
  delete process.env.EXPO_PUBLIC_WEB_URL;
});

test('.env.example tells of every setting', () => {
  // Names are taken from the source without their prefix, so a setting that the example doesn't
  // mention is listed in the failure.
  const names = readFileSync(`${__dirname}/configuration.ts`, 'utf8').matchAll(/EXPO_PUBLIC_(\w+)/g);
  const example = readFileSync('.env.example', 'utf8');
  expect(Array.from(names, ([, name = '']) => name).filter((name) => !example.includes(name))).toEqual([]);
});
