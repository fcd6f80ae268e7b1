import { findContent, listContent, mayOpen } from '../content/access';
import { deleteContent } from '../content/deletion';
import type { RequestContext } from '../graphql/context';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { streamOf } from '../media/playing';
import type { Album, Song } from './records';

export const musicQueries = {
  getSongsByArtist: (_, { profileId }, context) =>
    listContent(context, context.database.songs, profileId).map((song) => songAnswer(context, song)),
  getAlbumsByArtist: (_, { profileId }, context) =>
    listContent(context, context.database.albums, profileId).map((album) => albumAnswer(context, album)),
  getAlbumById(_, { albumId }, context) {
    const album = findContent(context, context.database.albums, albumId);
    return album && { ...albumAnswer(context, album), albumSongs: tracksOf(context, album) };
  },
} satisfies QueryResolvers;

export const musicMutations = {
  deleteSong: (_, { songId, profileId }, context) =>
    deleteContent(context, context.database.songs, songId, profileId),
  deleteAlbum: (_, { input: { albumId, profileId } }, context) =>
    deleteContent(context, context.database.albums, albumId, profileId, ({ tracks }) =>
      tracks.map(({ id }) => id),
    ),
} satisfies MutationResolvers;

function songAnswer({ database, origin }: RequestContext, { artwork, ...song }: Song) {
  return {
    ...song,
    userId: database.profiles.get(song.profileId)?.userId ?? '',
    artWorkKey: artwork,
    artWorkUrl: addressOf(artwork, origin),
  };
}

function albumAnswer({ origin }: RequestContext, { artwork, tracks: _tracks, ...album }: Album) {
  return {
    ...album,
    artistId: album.profileId,
    artworkKey: artwork,
    artWorkUrl: addressOf(artwork, origin),
  };
}

/** Nothing in an exclusive album is free, and one of a free album's songs may be exclusive. */
function tracksOf(context: RequestContext, album: Album) {
  const { id: albumId, profileId, createdAt, updatedAt } = album;
  return album.tracks.map((track) => {
    const isExclusive = album.isExclusive || track.isExclusive;
    const stream = mayOpen(context, { profileId, isExclusive }) ? streamOf(context, track.mediaId) : null;
    return {
      ...track,
      albumId,
      createdAt,
      updatedAt,
      isExclusive,
      songUrl: stream?.url,
      songUrlExpiresIn: stream?.expiresIn,
    };
  });
}
