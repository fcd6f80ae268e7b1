/*
 * Answers the GraphQL queries and mutations on songs and albums, and tells what plays around one
 * of them. To create or change something, a mutation first asks for the acting artist or for
 * content of their own, then passes the input through the checks, and only then writes to the
 * database. An update gathers its changes in an object of their own and assigns them at the end,
 * so a refused field leaves the record as it was. The answer functions at the bottom turn records
 * into what clients see, with addresses in place of bare keys.
 */
import { checkFilledText } from '../checks';
import { findContent, listContent } from '../content/access';
import { changedContent, newContent, requireOwnContent } from '../content/changes';
import { deleteContent } from '../content/deletion';
import { deleteReactions } from '../content/reachable';
import { feedItemsFor } from '../feed/items';
import type { RequestContext } from '../graphql/context';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { ownMedium } from '../media/ownFiles';
import { streamOf } from '../media/playing';
import { notifyFollowers } from '../notifications/publishing';
import { profilesOf, requireActingArtist } from '../profiles/ownership';
import {
  checkArtwork,
  checkDescription,
  checkGenre,
  checkIsrc,
  checkMainArtists,
  checkTitle,
  checkTracks,
  MAX_ARTISTS,
} from './checks';
import { type PlacedSong, windowOfSong, windowOfTrack } from './playWindow';
import type { Album, Song } from './records';
import { findSong, mayHearOnAlbum, tracksOf } from './tracks';

export const musicQueries = {
  getSongsByArtist: (_, { profileId }, context) =>
    listContent(context, context.database.songs, profileId).map((song) => songAnswer(context, song)),
  getAlbumsByArtist: (_, { profileId }, context) =>
    listContent(context, context.database.albums, profileId).map((album) => albumAnswer(context, album)),
  // If nothing is found, that result is passed on as it is. Otherwise the tracks are added, which
  // `albumAnswer` leaves out.
  getAlbumById(_, { albumId }, context) {
    const album = findContent(context, context.database.albums, albumId);
    return album && { ...albumAnswer(context, album), albumSongs: albumSongsAnswer(context, album) };
  },
  // `findSong` also finds a track of an album by its id. It is then treated as a single song, as
  // no `mayHear` is handed on.
  getPlaySongLists(_, { songId }, context) {
    const song = findSong(context, songId);
    return playAnswer(context, song && windowOfSong(context, song));
  },
  getPlayAlbumLists(_, { albumId, songId, shuffle }, context) {
    const album = findContent(context, context.database.albums, albumId);
    // `shuffle` may be null or left out, which both mean the album's own order.
    const songs = album && windowOfTrack(context, album, songId, shuffle === true);
    // Here the album's rules decide who may hear a track, so it can have an address in this answer
    // and none in that of `getPlaySongLists`.
    return playAnswer(context, songs, (track) => mayHearOnAlbum(context, track));
  },
} satisfies QueryResolvers;

export const musicMutations = {
  createSong(_, { input }, context) {
    const { id: profileId } = requireActingArtist(context, input.profileId);
    // All checks run while the argument is built, before `add`, so a refusal leaves no song
    // behind. Followers are told only once it is stored.
    const song = context.database.songs.add({
      ...newContent(profileId, input),
      mediaId: ownMedium(context, input.mediaId, 'AUDIO').id,
      title: checkTitle(input.title),
      mainArtist: checkFilledText('the main artist', input.mainArtist, MAX_ARTISTS),
      genreId: checkGenre(context, input.genreId),
      isrc: checkIsrc(input.isrc),
      artwork: checkArtwork(context, input.artWorkKey),
      duration: null,
    });
    notifyFollowers(context, 'song', song);
    return { success: true, message: 'The song is out.', data: songAnswer(context, song) };
  },
  updateSong(_, { songId, input }, context) {
    const song = requireOwnContent(context, context.database.songs, songId, input.profileId);
    const { title, mainArtist, genreId, isrc, artWorkKey } = input;
    // Below, undefined means that a field wasn't sent and stays. Null counts as sent and goes
    // through the check like an empty text: for the ISRC it clears the value.
    const changes: Partial<Song> = changedContent(song, input);
    if (title !== undefined) changes.title = checkTitle(title);
    if (mainArtist !== undefined) {
      changes.mainArtist = checkFilledText('the main artist', mainArtist ?? '', MAX_ARTISTS);
    }
    if (genreId !== undefined) changes.genreId = checkGenre(context, genreId);
    if (isrc !== undefined) changes.isrc = checkIsrc(isrc);
    // The current artwork goes along as the one already held, unlike in `createSong`, where there
    // is none.
    if (artWorkKey !== undefined) changes.artwork = checkArtwork(context, artWorkKey, song.artwork);
    Object.assign(song, changes);
    return { success: true, message: 'The song is changed.', data: songAnswer(context, song) };
  },
  createAlbum(_, { input }, context) {
    const profile = requireActingArtist(context, input.profileId);
    const album = context.database.albums.add({
      ...newContent(profile.id, input),
      title: checkTitle(input.title),
      description: checkDescription(input.description),
      mainArtists: checkMainArtists(input.mainArtists, profile),
      genreId: checkGenre(context, input.genreId),
      artwork: checkArtwork(context, input.artworkKey),
      tracks: checkTracks(context, input.tracks),
    });
    notifyFollowers(context, 'album', album);
    return { success: true, message: 'The album is out.', data: albumAnswer(context, album) };
  },
  updateAlbum(_, { albumId, profileId, input }, context) {
    const album = requireOwnContent(context, context.database.albums, albumId, profileId);
    const { title, description, mainArtists, genreId, artworkKey, tracks } = input;
    const changes: Partial<Album> = changedContent(album, input);
    if (title !== undefined) changes.title = checkTitle(title);
    if (description !== undefined) changes.description = checkDescription(description);
    if (mainArtists !== undefined) {
      // The profile is needed for an empty text, which is replaced by the artist's full name or,
      // without one, the username.
      changes.mainArtists = checkMainArtists(mainArtists, requireActingArtist(context, profileId));
    }
    if (genreId !== undefined) changes.genreId = checkGenre(context, genreId);
    if (artworkKey !== undefined) changes.artwork = checkArtwork(context, artworkKey, album.artwork);
    // Null leaves the tracks alone, just as leaving them out does. An empty list does get in here,
    // and `checkTracks` refuses it.
    if (tracks) {
      const kept = checkTracks(context, tracks, album.tracks);
      // With tracks a and b on the album, and b and a new one sent, only a is removed: b keeps its
      // id, and the new one has an id that the album didn't know.
      const removed = album.tracks.filter(({ id }) => !kept.some((track) => track.id === id));
      // This takes effect at once, which is why the tracks come last. If a later check refused the
      // update, the album would keep its tracks but have lost their reactions.
      deleteReactions(context, ...removed.map(({ id }) => id));
      changes.tracks = kept;
    }
    Object.assign(album, changes);
    return { success: true, message: 'The album is changed.', data: albumAnswer(context, album) };
  },
  deleteSong: (_, { songId, profileId }, context) =>
    deleteContent(context, context.database.songs, songId, profileId),
  // Tracks have ids of their own beside the album's, so these are handed to the deletion as well.
  deleteAlbum: (_, { input: { albumId, profileId } }, context) =>
    deleteContent(context, context.database.albums, albumId, profileId, ({ tracks }) =>
      tracks.map(({ id }) => id),
    ),
} satisfies MutationResolvers;

/**
 * The stored `artwork` is taken out of the spread and given as a key and as an address. The user's
 * id is looked up through the profile, and is empty if that isn't found.
 */
export function songAnswer({ database, origin }: RequestContext, { artwork, ...song }: Song) {
  return {
    ...song,
    userId: database.profiles.get(song.profileId)?.userId ?? '',
    artWorkKey: artwork,
    artWorkUrl: addressOf(artwork, origin),
  };
}

/**
 * `tracks` is taken out so that it doesn't slip into the answer with the spread. Mind the names:
 * `artistId` holds the id of the user and not of the profile, and the key is `artworkKey` here but
 * `artWorkKey` for a song.
 */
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

export function albumSongsAnswer(context: RequestContext, album: Album) {
  return tracksOf(album).map((track) => {
    // A track that the caller may not hear stays in the list, without an address. No stream is
    // asked for in that case.
    const stream = mayHearOnAlbum(context, track) ? streamOf(context, track.mediaId) : null;
    return { ...track, albumId: album.id, songUrl: stream?.url, songUrlExpiresIn: stream?.expiresIn };
  });
}

/**
 * Null stands for a missing song, a missing album, and a track that the album doesn't have; all
 * get the same message. It is an answer with `success: false` and not a thrown error.
 */
function playAnswer(context: RequestContext, songs: PlacedSong[] | null, mayHear?: (song: Song) => boolean) {
  if (!songs) return { success: false, message: "This song doesn't exist any more." };
  const tell = feedItemsFor(context, profilesOf(context.database, context.viewer));
  // Without `mayHear`, `tell.song` gets undefined as its second argument and not false, so nothing
  // is ruled out on the caller's behalf.
  const items = songs.map(({ song, position }) => ({
    ...tell.song(song, mayHear?.(song)),
    __typename: 'PlaySongItem' as const,
    position,
  }));
  return { success: true, data: { items } };
}
