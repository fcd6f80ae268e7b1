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

/** "https:" and "mailto:", but not the port in "tickets.example:8080". */
const SCHEME = /^[a-z][a-z\d+.-]*:(?!\d)/i;

/**
 * The web page that a link leads to which somebody has typed for others, or null: only web pages are opened, and nothing
 * before the host's name ("https://known.example@other.example") makes it look like another one.
 */
export function webPageOf(link: string): { hostname: string; url: string } | null {
  const typed = link.trim();
  const address = SCHEME.test(typed) ? typed : `https://${typed}`;
  if (!isHttpUrl(address)) return null;
  try {
    const { protocol, host, hostname, pathname, search, hash } = new URL(address);
    if (!hostname.includes('.')) return null;
    return { hostname, url: `${protocol}//${host}${pathname}${search}${hash}` };
  } catch {
    return null;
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
