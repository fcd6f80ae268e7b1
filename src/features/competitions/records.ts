import type {
  ApiGetCompetitionDetailQuery,
  ApiGetCompetitionEntriesQuery,
  ApiGetCompetitionEntryDetailQuery,
  ApiGetCompetitionListQuery,
  ApiGetCompetitionWinnerQuery,
} from '#/core/api/operations.generated';
import { QUERY_KEYS } from '#/core/constants/queryKeys';
import type { ImageSource } from '#/core/images/imageSource';
import type { UploadAsset } from '#/features/media/uploads/records';

/** A competition as its artist's list tells of it. */
export type CompetitionSummary = ApiGetCompetitionListQuery['getCompetitionList'][number];

/** Of an exclusive one, who hasn't subscribed gets neither `description` nor media and entries. */
export type CompetitionDetail = NonNullable<ApiGetCompetitionDetailQuery['getCompetitionDetail']>;

export type CompetitionEntry = ApiGetCompetitionEntriesQuery['getCompetitionEntries'][number];

export type CompetitionEntryDetail = NonNullable<
  ApiGetCompetitionEntryDetailQuery['getCompetitionEntryDetail']
>;

export type CompetitionWinner = NonNullable<ApiGetCompetitionWinnerQuery['getCompetitionWinner']>;

/** What a screen knows of a competition before the whole of it has loaded. */
export interface CompetitionPreview {
  id: string;
  title?: string;
  shortInfo?: string;
  description?: string;
  endDate?: string;
  image?: ImageSource;
  /** Of some who take part. */
  avatars?: readonly ImageSource[];
  entryCount?: number;
}

/** A competition in a list. How much time is left is made when it is drawn. */
export interface CompetitionCardItem extends CompetitionPreview {
  title: string;
  endDate: string;
  avatars: readonly ImageSource[];
  entryCount: number;
  /** It is for subscribers. */
  hasStar: boolean;
  isLocked: boolean;
}

/** The kinds of entry, in the order in which they are offered. */
export const COMPETITION_ENTRY_METHODS = ['video', 'audio', 'photo'] as const;

export type EntryKind = (typeof COMPETITION_ENTRY_METHODS)[number];

/** What somebody enters. */
export interface CompetitionEntryMedia {
  type: EntryKind;
  file: UploadAsset;
}

export interface CompetitionEntryRow {
  id: string;
  rank: number;
  user: { id: string; profileId?: string; name: string; username?: string; avatar: ImageSource };
  votesCount: number;
  commentsCount: number;
  mediaType: EntryKind;
  /** Clips and sounds have none. */
  thumbnail: ImageSource | null;
}

const ALL = [QUERY_KEYS.COMPETITIONS] as const;

export const competitionKeys = {
  all: ALL,
  byProfile: (profileId: string | null) => [...ALL, 'profile', profileId] as const,
  detail: (competitionId: string | null) => [...ALL, 'detail', competitionId] as const,
  entries: (competitionId: string | null) => [...ALL, 'entries', competitionId] as const,
  entryDetail: (competitionId: string | null, entryId: string | null) =>
    [...ALL, 'entryDetail', competitionId, entryId] as const,
  winner: (competitionId: string | null) => [...ALL, 'winner', competitionId] as const,
};
