import { skipToken, useQuery } from '@tanstack/react-query';
import { useLiveQuery } from '#/core/query/useReloadOnFocus';
import { useSession } from '#/core/session/sessionStore';
import {
  CURRENT_COMPETITIONS_QUERY_KEY,
  RECENT_RELEASED_ALBUMS_QUERY_KEY,
  RECOMMENDED_VIDEOS_QUERY_KEY,
  TRENDING_TRACKS_QUERY_KEYS,
} from './records';
import {
  getCurrentCompetitions,
  getRecentReleasedAlbums,
  getRecommendedVideos,
  getTrendingTracks,
} from './service';

const EXPLORE_TRENDING_TRACKS_LIMIT = 5;

export function useTrendingTracks() {
  const { isAuthenticated } = useSession();
  return useQuery({
    queryKey: TRENDING_TRACKS_QUERY_KEYS.list(EXPLORE_TRENDING_TRACKS_LIMIT),
    queryFn: isAuthenticated ? () => getTrendingTracks(EXPLORE_TRENDING_TRACKS_LIMIT) : skipToken,
  });
}

export function useRecentReleasedAlbums() {
  const { isAuthenticated } = useSession();
  return useQuery({
    queryKey: RECENT_RELEASED_ALBUMS_QUERY_KEY,
    queryFn: isAuthenticated ? getRecentReleasedAlbums : skipToken,
  });
}

export function useRecommendedVideos() {
  const { isAuthenticated } = useSession();
  return useQuery({
    queryKey: RECOMMENDED_VIDEOS_QUERY_KEY,
    queryFn: isAuthenticated ? getRecommendedVideos : skipToken,
  });
}

export function useCurrentCompetitions() {
  const { isAuthenticated } = useSession();
  // One that has ended or gone is no use: each look at them asks again.
  return useLiveQuery(
    {
      queryKey: CURRENT_COMPETITIONS_QUERY_KEY,
      queryFn: isAuthenticated ? getCurrentCompetitions : skipToken,
    },
    0,
  );
}
