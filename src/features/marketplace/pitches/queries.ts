import { keepPreviousData, skipToken, useQuery } from '@tanstack/react-query';
import { parseMoment } from '#/core/dates/dateText';
import { queryClient } from '#/core/query/queryClient';
import { refreshQueries } from '#/core/query/refreshQueries';
import { useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import {
  type BrandPitchFilter,
  type BrandPitchStats,
  MARKETPLACE_QUERY_KEYS,
  type OpenPitch,
  PITCH_QUERY_KEYS,
  type PitchDetail,
} from './records';
import {
  getBrandPitchesByProfileId,
  getBrandPitchStats,
  getOpenPitches,
  getPitchById,
  getPitchQuestions,
} from './service';

type Id = string | null;

/** Of all brands, for the viewer with this profile. */
export function useOpenPitches(profileId: Id, category: Id = null, searchText = '') {
  const searchTitle = searchText.trim() || null;
  const pitches = useQuery({
    queryKey: MARKETPLACE_QUERY_KEYS.openPitches(profileId, category, searchTitle),
    queryFn: profileId
      ? () =>
          getOpenPitches({ profileId, ...(category && { category }), ...(searchTitle && { searchTitle }) })
      : skipToken,
    placeholderData: keepPreviousData,
    staleTime: 0,
  });
  return useReloadOnFocus(pitches);
}

export function useBrandPitchesByProfileId(b2bProfileId: Id, filter: BrandPitchFilter) {
  const pitches = useQuery({
    queryKey: PITCH_QUERY_KEYS.byProfile(b2bProfileId, filter),
    queryFn: b2bProfileId ? () => getBrandPitchesByProfileId(b2bProfileId, filter) : skipToken,
    staleTime: 0,
  });
  return useReloadOnFocus(pitches);
}

/** Only the brand itself is told. */
export function useBrandPitchStats(b2bProfileId: Id) {
  const stats = useQuery({
    queryKey: PITCH_QUERY_KEYS.stats(b2bProfileId),
    queryFn: b2bProfileId ? () => askForStats(b2bProfileId) : skipToken,
    staleTime: 0,
  });
  return useReloadOnFocus(stats);
}

/** The lists of applications are long, and not asked for at each return: other numbers tell that they have changed. */
async function askForStats(b2bProfileId: string): Promise<BrandPitchStats> {
  const known = queryClient.getQueryData<BrandPitchStats>(PITCH_QUERY_KEYS.stats(b2bProfileId));
  const stats = await getBrandPitchStats(b2bProfileId);
  const hasChanged = known?.totalApplications !== stats.totalApplications;
  if (known && (hasChanged || known.totalShortlisted !== stats.totalShortlisted)) {
    void refreshQueries({ queryKey: PITCH_QUERY_KEYS.applications(null, '').slice(0, 2) });
  }
  return stats;
}

/** Null when it is gone. What it tells depends on the viewer, whose profile this is. */
export function usePitchById(pitchId: Id, profileId: Id) {
  const pitch = useQuery({
    queryKey: PITCH_QUERY_KEYS.detail(pitchId, profileId),
    queryFn: pitchId ? () => askForPitch(pitchId, profileId) : skipToken,
    staleTime: 0,
  });
  return useReloadOnFocus(pitch);
}

/** One that is closed or gone leaves the lists of open ones at once. */
async function askForPitch(pitchId: string, profileId: Id): Promise<PitchDetail | null> {
  const pitch = await getPitchById(pitchId, profileId);
  const queryKey = MARKETPLACE_QUERY_KEYS.openPitches(null, null, null).slice(0, 2);
  const isListed = queryClient
    .getQueriesData<OpenPitch[]>({ queryKey })
    .some(([, pitches]) => pitches?.some(({ id }) => id === pitchId));
  if (isListed && !(pitch && parseMoment(pitch.endAt) > Date.now())) void refreshQueries({ queryKey });
  return pitch;
}

export function usePitchQuestions(pitchId: Id) {
  return useQuery({
    queryKey: PITCH_QUERY_KEYS.questions(pitchId),
    queryFn: pitchId ? () => getPitchQuestions(pitchId) : skipToken,
    staleTime: 0,
  });
}
