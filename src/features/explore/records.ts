import type {
  ApiGetCurrentCompetitionsQuery,
  ApiGetRecentReleasedAlbumsQuery,
  ApiGetRecommendedVideosQuery,
  ApiGetTrendingTracksQuery,
} from '#/core/api/operations.generated';
import { QUERY_KEYS } from '#/core/constants/queryKeys';

export type TrendingTrack = ApiGetTrendingTracksQuery['getTrendingTracks'][number];

export type RecentAlbum = ApiGetRecentReleasedAlbumsQuery['getRecentReleasedAlbums'][number];

/** An exclusive one has no address for who doesn't subscribe. */
export type RecommendedVideo = ApiGetRecommendedVideosQuery['getRecommendedVideos'][number];

type ToldCompetition = ApiGetCurrentCompetitionsQuery['getCurrentCompetitions'][number];

export interface CurrentCompetition extends ToldCompetition {
  hasAccess: boolean;
}

export const TRENDING_TRACKS_QUERY_KEYS = {
  all: [QUERY_KEYS.TRENDING_TRACKS] as const,
  list: (limit: number) => [QUERY_KEYS.TRENDING_TRACKS, limit] as const,
};

export const RECENT_RELEASED_ALBUMS_QUERY_KEY = [QUERY_KEYS.RECENT_RELEASED_ALBUMS] as const;

export const RECOMMENDED_VIDEOS_QUERY_KEY = [QUERY_KEYS.VIDEOS, 'recommended'] as const;

export const CURRENT_COMPETITIONS_QUERY_KEY = [QUERY_KEYS.CURRENT_COMPETITIONS] as const;
