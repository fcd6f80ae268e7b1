import { graphqlRequest } from '#/core/api/graphql';
import { sortByCreatedAtDesc, withIsoTimes } from '#/core/dates/createdAt';
import { GET_VIDEO_BY_ID_QUERY, GET_VIDEOS_BY_ARTIST_QUERY } from './documents';
import type { Video } from './records';

/** Newest first. */
export async function getVideosByArtist(profileId: string, userId?: string | null): Promise<Video[]> {
  const variables = userId ? { profileId, userId } : { profileId };
  const { getVideosByArtist: videos } = await graphqlRequest(GET_VIDEOS_BY_ARTIST_QUERY, variables);
  return sortByCreatedAtDesc((videos ?? []).map(withIsoTimes), ({ createdAt }) => createdAt);
}

export async function getVideoById(videoId: string): Promise<Video | null> {
  const { getVideoById: video } = await graphqlRequest(GET_VIDEO_BY_ID_QUERY, { videoId });
  return video && withIsoTimes(video);
}
