const KEY = 'tolvenrik.browser-token';

/** Nothing is pushed to a browser: the token only shows who would get it. */
export const BRINGS_PUSHES = false;

/** The browser keeps it, so that one browser is one device. */
export async function getPushToken(): Promise<string> {
  const known = localStorage.getItem(KEY);
  if (known) return known;
  const bytes = Array.from(crypto.getRandomValues(new Uint8Array(16)));
  const token = `browser-${bytes.map((byte) => byte.toString(16).padStart(2, '0')).join('')}`;
  localStorage.setItem(KEY, token);
  return token;
}

export async function dropPushToken(): Promise<void> {
  localStorage.removeItem(KEY);
}

export const onDevicePushToken = () => () => {};
