import { graphqlRequest, graphqlRequestFetch } from '#/core/api/graphql';
import type { ApiCreateSongInput, ApiUpdateSongInput } from '#/core/api/operations.generated';
import { requireRecord, requireSuccess } from '#/core/api/requireSuccess';
import { withoutEmpty } from '#/core/api/withoutEmpty';
import { sortByCreatedAtDesc, withIsoTimes } from '#/core/dates/createdAt';
import { CREATE_SONG_MUTATION, GET_SONGS_BY_ARTIST_QUERY, UPDATE_SONG_MUTATION } from './documents';
import type { PublishedSong, Song } from './records';

/** Newest first. */
export async function getSongsByArtist(profileId: string, userId?: string | null): Promise<Song[]> {
  const variables = userId ? { profileId, userId } : { profileId };
  const { getSongsByArtist: songs } = await graphqlRequest(GET_SONGS_BY_ARTIST_QUERY, variables);
  return sortByCreatedAtDesc(songs.map(withIsoTimes), ({ createdAt }) => createdAt);
}

/** It comes out at once. */
export async function createSong(song: ApiCreateSongInput): Promise<PublishedSong> {
  const input = { ...withoutEmpty(song), isPublished: true };
  const { createSong: answer } = await graphqlRequestFetch(CREATE_SONG_MUTATION, { input });
  return withIsoTimes(requireRecord(answer));
}

/** What the input leaves out stays as it is. */
export async function updateSong(songId: string, input: ApiUpdateSongInput): Promise<void> {
  requireSuccess((await graphqlRequest(UPDATE_SONG_MUTATION, { songId, input })).updateSong);
}
