import type { Content } from '../content/records';

export interface ArtistEvent extends Content {
  title: string;
  /** The day and the time on a clock at the venue: "2027-01-15", "19:30". */
  date: string;
  time: string;
  venueName: string;
  address: string;
  details: string;
  ticketLinks: string[];
  cover: string | null;
}
