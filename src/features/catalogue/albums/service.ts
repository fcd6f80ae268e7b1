import { graphqlRequest, graphqlRequestFetch } from '#/core/api/graphql';
import type { ApiCreateAlbumInput, ApiUpdateAlbumInput } from '#/core/api/operations.generated';
import { requireRecord, requireSuccess } from '#/core/api/requireSuccess';
import { withoutEmpty } from '#/core/api/withoutEmpty';
import { sortByCreatedAtDesc, withIsoTimes } from '#/core/dates/createdAt';
import {
  CREATE_ALBUM_MUTATION,
  GET_ALBUM_BY_ID_QUERY,
  GET_ALBUMS_BY_ARTIST_QUERY,
  UPDATE_ALBUM_MUTATION,
} from './documents';
import type { Album, AlbumWithSongs } from './records';

/** Newest first. */
export async function getAlbumsByArtist(profileId: string, userId?: string | null): Promise<Album[]> {
  const variables = userId ? { profileId, userId } : { profileId };
  const { getAlbumsByArtist: albums } = await graphqlRequest(GET_ALBUMS_BY_ARTIST_QUERY, variables);
  return sortByCreatedAtDesc(albums.map(withIsoTimes), ({ createdAt }) => createdAt);
}

export async function getAlbumById(albumId: string, userId?: string | null): Promise<AlbumWithSongs | null> {
  const variables = userId ? { albumId, userId } : { albumId };
  const { getAlbumById: album } = await graphqlRequest(GET_ALBUM_BY_ID_QUERY, variables);
  return album && { ...withIsoTimes(album), albumSongs: (album.albumSongs ?? []).map(withIsoTimes) };
}

/** It comes out at once, with its tracks. */
export async function createAlbum(album: ApiCreateAlbumInput): Promise<void> {
  const input = { ...withoutEmpty(album), isPublished: true };
  const { createAlbum: answer } = await graphqlRequestFetch(CREATE_ALBUM_MUTATION, { input });
  requireRecord(answer);
}

/** What the input leaves out stays as it is. Its tracks replace those that there were. */
export async function updateAlbum(
  albumId: string,
  profileId: string,
  input: ApiUpdateAlbumInput,
): Promise<void> {
  const variables = { albumId, profileId, input };
  requireSuccess((await graphqlRequestFetch(UPDATE_ALBUM_MUTATION, variables)).updateAlbum);
}
