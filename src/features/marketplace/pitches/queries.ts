import { keepPreviousData, skipToken, useQuery } from '@tanstack/react-query';
import { useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { keepProfileData } from '#/features/catalogue/keepProfileData';
import { type BrandPitchFilter, MARKETPLACE_QUERY_KEYS, PITCH_QUERY_KEYS } from './records';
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
  return useQuery({
    queryKey: MARKETPLACE_QUERY_KEYS.openPitches(profileId, category, searchTitle),
    queryFn: profileId
      ? () =>
          getOpenPitches({ profileId, ...(category && { category }), ...(searchTitle && { searchTitle }) })
      : skipToken,
    placeholderData: keepPreviousData,
  });
}

export function useBrandPitchesByProfileId(b2bProfileId: Id, filter: BrandPitchFilter) {
  return useQuery({
    queryKey: PITCH_QUERY_KEYS.byProfile(b2bProfileId, filter),
    queryFn: b2bProfileId ? () => getBrandPitchesByProfileId(b2bProfileId, filter) : skipToken,
    placeholderData: keepProfileData(b2bProfileId),
  });
}

/** Only the brand itself is told. */
export function useBrandPitchStats(b2bProfileId: Id) {
  return useQuery({
    queryKey: PITCH_QUERY_KEYS.stats(b2bProfileId),
    queryFn: b2bProfileId ? () => getBrandPitchStats(b2bProfileId) : skipToken,
  });
}

/** Null when it is gone. What it tells depends on the viewer, whose profile this is. */
export function usePitchById(pitchId: Id, profileId: Id) {
  const pitch = useQuery({
    queryKey: PITCH_QUERY_KEYS.detail(pitchId, profileId),
    queryFn: pitchId ? () => getPitchById(pitchId, profileId) : skipToken,
    staleTime: 0,
  });
  return useReloadOnFocus(pitch);
}

export function usePitchQuestions(pitchId: Id) {
  return useQuery({
    queryKey: PITCH_QUERY_KEYS.questions(pitchId),
    queryFn: pitchId ? () => getPitchQuestions(pitchId) : skipToken,
    staleTime: 0,
  });
}
