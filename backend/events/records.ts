import type { Content } from '../content/records';

export interface ArtistEvent extends Content {
  title: string;
  /** The day and the time on a clock at the venue: "2027-01-15", "19:30". */
  date: string;
  time: string;
  venueName: string;
  address: string;
  /** In degrees. Both 0: nobody knows. */
  latitude: number;
  longitude: number;
  details: string;
  ticketLinks: string[];
  cover: string | null;
  /** An upright picture for the feed, in place of the cover. */
  feedPicture: string | null;
}
