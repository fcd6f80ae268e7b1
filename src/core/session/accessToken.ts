/** A token that can't be read never counts as expired: the server decides about it. */
export function isTokenExpired(token: string | null | undefined): boolean {
  if (!token) return true;
  const expiry = readExpiry(token);
  return expiry !== null && Date.now() >= expiry * 1000;
}

function readExpiry(token: string): number | null {
  const expiry = readTokenClaim(token, 'exp');
  return typeof expiry === 'number' ? expiry : null;
}

/** What a token says, unchecked; undefined when it can't be read. */
export function readTokenClaim(token: string, name: string): unknown {
  const [, payload, ...rest] = token.split('.');
  if (payload === undefined || rest.length !== 1) return undefined;
  try {
    return Object(JSON.parse(decodeBase64Url(payload)))[name];
  } catch {
    return undefined;
  }
}

function decodeBase64Url(text: string): string {
  const base64 = text
    .replaceAll('-', '+')
    .replaceAll('_', '/')
    .replace(/[^A-Za-z0-9+/]/g, '');
  // A last character on its own holds less than a byte, and `atob` refuses it.
  return atob(base64.length % 4 === 1 ? base64.slice(0, -1) : base64);
}
