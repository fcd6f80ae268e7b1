const WEB_PREFIX = /^https?:\/\//i;

export function isHttpUrl(url: string | null | undefined): boolean {
  return WEB_PREFIX.test(url?.trim() ?? '');
}

/** A web link as people type it: with or without "https://", on a host with a dot. */
export function isValidUrl(url: string): boolean {
  const trimmed = url.trim();
  if (trimmed === '' || (trimmed.includes('://') && !isHttpUrl(trimmed))) {
    return false;
  }
  try {
    const { hostname } = new URL(isHttpUrl(trimmed) ? trimmed : `https://${trimmed}`);
    return hostname.includes('.') && !hostname.includes(':');
  } catch {
    return false;
  }
}

/**
 * The short form of a link, to send and to show: without scheme and final slash. The host has no capitals;
 * the rest stays as typed, because the ids of songs and videos tell capitals apart.
 */
export function shortenUrl(url: string): string {
  const withoutScheme = url.trim().replace(WEB_PREFIX, '').replace(/\/$/, '');
  return withoutScheme.replace(/^[^/?#]*/, (host) => host.toLowerCase());
}

/** Only for comparing links: what it gives may lead nowhere. */
export function normalizeUrl(url: string): string {
  return shortenUrl(url).toLowerCase();
}

/** The name of a site, for display. */
export function getUrlHostname(url: string): string {
  return normalizeUrl(url)
    .replace(/[/?#].*$/s, '')
    .replace(/^www\./, '');
}

/** Without its percent escapes. What can't be decoded stays as it is. */
export function decodeOrKeep(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
