import { findContent, listContent } from '../content/access';
import { deleteContent } from '../content/deletion';
import { feedItemsFor } from '../feed/items';
import type { RequestContext } from '../graphql/context';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { streamOf } from '../media/playing';
import { profilesOf } from '../profiles/ownership';
import { type PlacedSong, windowOfSong, windowOfTrack } from './playWindow';
import type { Album, Song } from './records';
import { findSong, mayHearOnAlbum, tracksOf } from './tracks';

export const musicQueries = {
  getSongsByArtist: (_, { profileId }, context) =>
    listContent(context, context.database.songs, profileId).map((song) => songAnswer(context, song)),
  getAlbumsByArtist: (_, { profileId }, context) =>
    listContent(context, context.database.albums, profileId).map((album) => albumAnswer(context, album)),
  getAlbumById(_, { albumId }, context) {
    const album = findContent(context, context.database.albums, albumId);
    return album && { ...albumAnswer(context, album), albumSongs: albumSongsAnswer(context, album) };
  },
  getPlaySongLists(_, { songId }, context) {
    const song = findSong(context, songId);
    return playAnswer(context, song && windowOfSong(context, song));
  },
  getPlayAlbumLists(_, { albumId, songId, shuffle }, context) {
    const album = findContent(context, context.database.albums, albumId);
    const songs = album && windowOfTrack(context, album, songId, shuffle === true);
    return playAnswer(context, songs, (track) => mayHearOnAlbum(context, track));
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

export function songAnswer({ database, origin }: RequestContext, { artwork, ...song }: Song) {
  return {
    ...song,
    userId: database.profiles.get(song.profileId)?.userId ?? '',
    artWorkKey: artwork,
    artWorkUrl: addressOf(artwork, origin),
  };
}

export function albumAnswer(
  { database, origin }: RequestContext,
  { artwork, tracks: _tracks, ...album }: Album,
) {
  return {
    ...album,
    artistId: database.profiles.get(album.profileId)?.userId ?? '',
    artworkKey: artwork,
    artWorkUrl: addressOf(artwork, origin),
  };
}

function albumSongsAnswer(context: RequestContext, album: Album) {
  return tracksOf(album).map((track) => {
    const stream = mayHearOnAlbum(context, track) ? streamOf(context, track.mediaId) : null;
    return { ...track, albumId: album.id, songUrl: stream?.url, songUrlExpiresIn: stream?.expiresIn };
  });
}

function playAnswer(context: RequestContext, songs: PlacedSong[] | null, mayHear?: (song: Song) => boolean) {
  if (!songs) return { success: false, message: "This song doesn't exist any more." };
  const tell = feedItemsFor(context, profilesOf(context.database, context.viewer));
  const items = songs.map(({ song, position }) => ({
    ...tell.song(song, mayHear?.(song)),
    __typename: 'PlaySongItem' as const,
    position,
  }));
  return { success: true, data: { items } };
}
