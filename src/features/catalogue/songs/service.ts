import { graphqlRequest, graphqlRequestFetch } from '#/core/api/graphql';
import type { ApiCreateSongInput, ApiUpdateSongInput } from '#/core/api/operations.generated';
import { requireSuccess } from '#/core/api/requireSuccess';
import { sortByCreatedAtDesc, withIsoTimes } from '#/core/dates/createdAt';
import { CREATE_SONG_MUTATION, GET_SONGS_BY_ARTIST_QUERY, UPDATE_SONG_MUTATION } from './documents';
import type { Song } from './records';

/** Newest first. */
export async function getSongsByArtist(profileId: string, userId?: string | null): Promise<Song[]> {
  const variables = userId ? { profileId, userId } : { profileId };
  const { getSongsByArtist: songs } = await graphqlRequest(GET_SONGS_BY_ARTIST_QUERY, variables);
  return sortByCreatedAtDesc((songs ?? []).map(withIsoTimes), ({ createdAt }) => createdAt);
}

/** Null when the server doesn't tell what it has made. */
export async function createSong(input: ApiCreateSongInput): Promise<Song | null> {
  const { createSong: answer } = await graphqlRequestFetch(CREATE_SONG_MUTATION, { input });
  const { data } = requireSuccess(answer);
  return data ? withIsoTimes(data) : null;
}

/** What the input leaves out stays as it is. */
export async function updateSong(songId: string, input: ApiUpdateSongInput): Promise<void> {
  requireSuccess((await graphqlRequestFetch(UPDATE_SONG_MUTATION, { songId, input })).updateSong);
}
