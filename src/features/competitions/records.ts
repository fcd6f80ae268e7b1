import type { ApiGetCompetitionListQuery } from '#/core/api/operations.generated';

/** A competition as its artist's list tells of it. */
export type CompetitionSummary = ApiGetCompetitionListQuery['getCompetitionList'][number];

const ALL = ['competitions'] as const;

export const competitionKeys = {
  all: ALL,
  byProfile: (profileId: string | null) => [...ALL, 'profile', profileId] as const,
};
