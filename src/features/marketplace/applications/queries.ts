import { skipToken, useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { keepProfileData } from '#/features/catalogue/keepProfileData';
import { MARKETPLACE_QUERY_KEYS, PITCH_QUERY_KEYS } from '../pitches/records';
import type { ApplicationSection, BrandApplicationFilter, PitchApplicationSummary } from './records';
import { getArtistApplications, getPitchApplicationDetails, getPitchApplications } from './service';

/** The viewer's own, as an artist. */
export function useArtistApplications(profileId: string | null, section: ApplicationSection) {
  const applications = useQuery({
    queryKey: MARKETPLACE_QUERY_KEYS.artistApplications(profileId, section),
    queryFn: profileId ? () => getArtistApplications(profileId, section) : skipToken,
    placeholderData: keepProfileData(profileId),
    staleTime: 0,
  });
  return useReloadOnFocus(applications);
}

/** The viewer's own of all sections, as far as these have come. */
export function useAllArtistApplications(profileId: string | null) {
  const sections = [
    useArtistApplications(profileId, 'active'),
    useArtistApplications(profileId, 'opportunities'),
    useArtistApplications(profileId, 'history'),
  ];
  return {
    data: sections.flatMap(({ data = [] }) => data),
    isComplete: sections.every(({ data }) => data),
    isError: sections.some(({ isError }) => isError),
    isEnabled: profileId !== null,
    refetch: () => Promise.all(sections.map((section) => section.refetch())),
  };
}

const PAGE_SIZE = 10;
/** Many pages are asked for one after the other: not at each return from an application. */
const FRESH_MS = 60_000;

/** To one pitch, or to all of the viewer's brand. */
export function useInfinitePitchApplications(pitchId: string | null, status: BrandApplicationFilter) {
  const list = useInfiniteQuery({
    queryKey: PITCH_QUERY_KEYS.applications(pitchId, status),
    queryFn: ({ pageParam }) =>
      getPitchApplications({
        ...(pitchId && { pitchId }),
        status,
        limit: PAGE_SIZE,
        ...(pageParam && { cursor: pageParam }),
      }),
    initialPageParam: null as string | null,
    getNextPageParam: nextCursor,
    staleTime: FRESH_MS,
  });
  useReloadOnFocus(list);
  return { ...list, applications: list.data?.pages.flat() };
}

/** A short page is the last one. */
export function nextCursor(page: PitchApplicationSummary[]): string | null {
  return (page.length >= PAGE_SIZE && page.at(-1)?.id) || null;
}

/** Rows without an id have a made-up one: nobody can be asked about these. */
const SERVER_ID = /^[\da-f]{8}(?:-[\da-f]{4}){3}-[\da-f]{12}$/i;

/** Null when it is gone. */
export function usePitchApplicationDetails(applicationId = '') {
  const details = useQuery({
    queryKey: PITCH_QUERY_KEYS.applicationDetails(applicationId),
    queryFn: SERVER_ID.test(applicationId) ? () => getPitchApplicationDetails(applicationId) : skipToken,
    staleTime: 0,
  });
  return useReloadOnFocus(details);
}
