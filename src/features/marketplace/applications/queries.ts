import { keepPreviousData, skipToken, useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { MARKETPLACE_QUERY_KEYS, PITCH_QUERY_KEYS } from '../pitches/records';
import type { ApplicationSection, BrandApplicationFilter, PitchApplicationSummary } from './records';
import { getArtistApplications, getPitchApplications } from './service';

export function useArtistApplications(profileId: string | null, section: ApplicationSection) {
  return useQuery({
    queryKey: MARKETPLACE_QUERY_KEYS.artistApplications(profileId, section),
    queryFn: profileId ? () => getArtistApplications(profileId, section) : skipToken,
    placeholderData: keepPreviousData,
  });
}

const PAGE_SIZE = 10;

/** To one pitch, or to all of the viewer's brand. */
export function useInfinitePitchApplications(pitchId: string | null, status: BrandApplicationFilter) {
  const list = useInfiniteQuery({
    queryKey: PITCH_QUERY_KEYS.applications(pitchId, status),
    queryFn: ({ pageParam }) =>
      getPitchApplications({ pitchId, status, limit: PAGE_SIZE, cursor: pageParam }),
    initialPageParam: null as string | null,
    getNextPageParam: nextCursor,
  });
  return { ...list, applications: list.data?.pages.flat() };
}

/** A short page is the last one. */
export function nextCursor(page: PitchApplicationSummary[]): string | null {
  return (page.length >= PAGE_SIZE && page.at(-1)?.id) || null;
}
