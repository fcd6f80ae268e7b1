import type { Content } from '../content/records';

export interface Competition extends Content {
  title: string;
  shortInfo: string;
  description: string;
  /** The first and the last day on which people can take part, as "2027-01-15". */
  startDate: string;
  endDate: string;
  cover: string | null;
}

export interface CompetitionEntry {
  id: string;
  competitionId: string;
  /** Who takes part. */
  profileId: string;
  createdAt: string;
}
