import type { Content } from '../content/records';
import type { EntryMethod } from '../graphql/enums.generated';

export interface Competition extends Content {
  title: string;
  shortInfo: string;
  description: string;
  /** The first and the last day on which people can take part, as "2027-01-15". */
  startDate: string;
  endDate: string;
  /** The kinds of entry that are taken. */
  entryMethods: EntryMethod[];
  cover: string | null;
  /** The cover in the shape of the feed's cards. */
  feedPicture: string | null;
  video: string | null;
  audio: string | null;
}

export interface CompetitionEntry {
  id: string;
  competitionId: string;
  /** Who takes part. */
  profileId: string;
  /** The one file that is entered. */
  file: string;
  method: EntryMethod;
  createdAt: string;
}
