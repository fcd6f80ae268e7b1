import type { ApiGetLibraryPitchesQuery, ApiMyLibraryCountsQuery } from '#/core/api/operations.generated';
import { QUERY_KEYS } from '#/core/constants/queryKeys';

/** How much a profile has saved, of each kind and in all. */
export type LibraryCounts = ApiMyLibraryCountsQuery['myLibraryCounts']['counts'];

export type LibraryPitch = ApiGetLibraryPitchesQuery['getLibraryPitches']['pitches'][number];

export const LIBRARY_QUERY_KEYS = {
  counts: (profileId: string | null) => [QUERY_KEYS.LIBRARY, 'counts', profileId] as const,
  pitches: (profileId: string | null) => [QUERY_KEYS.LIBRARY, 'pitches', profileId] as const,
};
