import { isHttpUrl } from '#/core/links/urls';

export interface TicketProvider {
  /** The host that the link really leads to. */
  name: string;
  url: string;
}

/** "https:" and "mailto:", but not the port in "tickets.example:8080". */
const SCHEME = /^[a-z][a-z\d+.-]*:(?!\d)/i;

/**
 * Where tickets can be bought. Artists type these links: only web pages are opened, and nothing before the host's name
 * ("https://known.example@other.example") makes it look like another one.
 */
export function ticketProvidersOf(links: readonly string[]): TicketProvider[] {
  return links.flatMap((link) => {
    const typed = link.trim();
    const address = SCHEME.test(typed) ? typed : `https://${typed}`;
    if (!isHttpUrl(address)) return [];
    try {
      const { protocol, host, hostname, pathname, search, hash } = new URL(address);
      if (!hostname.includes('.')) return [];
      return { name: hostname.replace(/^www\./, ''), url: `${protocol}//${host}${pathname}${search}${hash}` };
    } catch {
      return [];
    }
  });
}
