/** A token that can't be read never counts as expired: the server decides about it. */
export function isTokenExpired(token: string | null | undefined): boolean {
  if (!token) return true;
  const expiry = readExpiry(token);
  return expiry !== null && Date.now() >= expiry * 1000;
}

function readExpiry(token: string): number | null {
  const [, payload, ...rest] = token.split('.');
  if (payload === undefined || rest.length !== 1) return null;
  try {
    const claims: unknown = JSON.parse(decodeBase64Url(payload));
    const expiry = typeof claims === 'object' && claims !== null && 'exp' in claims ? claims.exp : null;
    return typeof expiry === 'number' ? expiry : null;
  } catch {
    return null;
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
