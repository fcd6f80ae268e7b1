import { webPageOf } from '#/core/links/urls';

export interface TicketProvider {
  /** The host that the link really leads to. */
  name: string;
  url: string;
}

/** Where tickets can be bought. Artists type these links. */
export function ticketProvidersOf(links: readonly string[]): TicketProvider[] {
  return links.flatMap((link) => {
    const page = webPageOf(link);
    return page ? { name: page.hostname.replace(/^www\./, ''), url: page.url } : [];
  });
}
