import { graphqlRequest } from '#/core/api/graphql';
import { sortByCreatedAtDesc, withIsoTimes } from '#/core/dates/createdAt';
import { GET_ALBUM_BY_ID_QUERY, GET_ALBUMS_BY_ARTIST_QUERY } from './documents';
import type { Album, AlbumWithSongs } from './records';

/** Newest first. */
export async function getAlbumsByArtist(profileId: string, userId?: string | null): Promise<Album[]> {
  const variables = userId ? { profileId, userId } : { profileId };
  const { getAlbumsByArtist: albums } = await graphqlRequest(GET_ALBUMS_BY_ARTIST_QUERY, variables);
  return sortByCreatedAtDesc((albums ?? []).map(withIsoTimes), ({ createdAt }) => createdAt);
}

export async function getAlbumById(albumId: string, userId?: string | null): Promise<AlbumWithSongs | null> {
  const variables = userId ? { albumId, userId } : { albumId };
  const { getAlbumById: album } = await graphqlRequest(GET_ALBUM_BY_ID_QUERY, variables);
  return album && { ...withIsoTimes(album), albumSongs: (album.albumSongs ?? []).map(withIsoTimes) };
}
