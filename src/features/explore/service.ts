/*
 * Fetches the lists of the explore page over GraphQL, one request per function, and hands back the
 * list inside the answer. Nothing is caught here, so a failed request rejects to the caller.
 */
import { graphqlRequest } from '#/core/api/graphql';
import {
  GET_CURRENT_COMPETITIONS_QUERY,
  GET_RECENT_RELEASED_ALBUMS_QUERY,
  GET_RECOMMENDED_VIDEOS_QUERY,
  GET_TRENDING_TRACKS_QUERY,
} from './documents';
import type { CurrentCompetition, RecentAlbum, RecommendedVideo, TrendingTrack } from './records';

// How many there are without a limit is the server's choice.

export async function getTrendingTracks(limit: number): Promise<TrendingTrack[]> {
  return (await graphqlRequest(GET_TRENDING_TRACKS_QUERY, { limit })).getTrendingTracks;
}

export async function getRecentReleasedAlbums(): Promise<RecentAlbum[]> {
  return (await graphqlRequest(GET_RECENT_RELEASED_ALBUMS_QUERY, {})).getRecentReleasedAlbums;
}

export async function getRecommendedVideos(): Promise<RecommendedVideo[]> {
  return (await graphqlRequest(GET_RECOMMENDED_VIDEOS_QUERY, {})).getRecommendedVideos;
}

export async function getCurrentCompetitions(): Promise<CurrentCompetition[]> {
  const { getCurrentCompetitions: competitions } = await graphqlRequest(GET_CURRENT_COMPETITIONS_QUERY, {});
  // Access that the server leaves null or undefined is derived: isExclusive true gives false,
  // isExclusive false gives true. An answer of false stays false.
  return competitions.map((competition) => ({
    ...competition,
    hasAccess: competition.hasAccess ?? !competition.isExclusive,
  }));
}
