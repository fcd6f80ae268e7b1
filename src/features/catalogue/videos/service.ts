import { graphqlRequest, graphqlRequestFetch } from '#/core/api/graphql';
import type { ApiCreateVideoInput, ApiUpdateVideoInput } from '#/core/api/operations.generated';
import { requireRecord, requireSuccess } from '#/core/api/requireSuccess';
import { withoutEmpty } from '#/core/api/withoutEmpty';
import { sortByCreatedAtDesc, withIsoTimes } from '#/core/dates/createdAt';
import {
  CREATE_VIDEO_MUTATION,
  GET_VIDEO_BY_ID_QUERY,
  GET_VIDEOS_BY_ARTIST_QUERY,
  UPDATE_VIDEO_MUTATION,
} from './documents';
import type { Video } from './records';

/** Newest first. */
export async function getVideosByArtist(profileId: string, userId?: string | null): Promise<Video[]> {
  const variables = userId ? { profileId, userId } : { profileId };
  const { getVideosByArtist: videos } = await graphqlRequest(GET_VIDEOS_BY_ARTIST_QUERY, variables);
  return sortByCreatedAtDesc(videos.map(withIsoTimes), ({ createdAt }) => createdAt);
}

export async function getVideoById(videoId: string): Promise<Video | null> {
  const { getVideoById: video } = await graphqlRequest(GET_VIDEO_BY_ID_QUERY, { videoId });
  return video && withIsoTimes(video);
}

/** It comes out at once. */
export async function createVideo(video: ApiCreateVideoInput): Promise<Video> {
  const input = { ...withoutEmpty(video), isPublished: true };
  const { createVideo: answer } = await graphqlRequestFetch(CREATE_VIDEO_MUTATION, { input });
  return withIsoTimes(requireRecord(answer));
}

/** What the input leaves out stays as it is. Answers with the video as it is now, when the server tells. */
export async function updateVideo(videoId: string, input: ApiUpdateVideoInput): Promise<Video | null> {
  const { updateVideo: answer } = await graphqlRequestFetch(UPDATE_VIDEO_MUTATION, { videoId, input });
  const { data } = requireSuccess(answer);
  return data ? withIsoTimes(data) : null;
}
