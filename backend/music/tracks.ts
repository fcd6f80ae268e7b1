import { findContent, mayOpen } from '../content/access';
import type { Database } from '../database';
import type { RequestContext } from '../graphql/context';
import { paysNothing } from '../profiles/ownership';
import type { Album, Song } from './records';

/**
 * An album's tracks as songs, which they are everywhere: they can be played alone, liked, saved and commented on.
 * Nothing in an exclusive album is free, and one of a free album's songs may be exclusive.
 */
export function tracksOf({ tracks, ...album }: Album): Song[] {
  const { profileId, mainArtists: mainArtist, genreId, artwork, createdAt, updatedAt } = album;
  return tracks.map((track) => ({
    ...track,
    isExclusive: album.isExclusive || track.isExclusive,
    ...{ profileId, mainArtist, genreId, artwork, createdAt, updatedAt },
    duration: null,
  }));
}

/** Null for a song of its own. */
export function findAlbumOf({ albums }: Database, songId: string): Album | null {
  return albums.find(({ tracks }) => tracks.some((track) => track.id === songId));
}

/** A song of its own, or a track of an album. */
export function findSong(context: RequestContext, id: string): Song | null {
  const { songs, albums } = context.database;
  const album = findAlbumOf(context.database, id);
  if (!album) return findContent(context, songs, id);
  const visibleAlbum = findContent(context, albums, album.id);
  return (visibleAlbum && tracksOf(visibleAlbum).find((track) => track.id === id)) ?? null;
}

/** On an album's page and while it plays, artists and brands may hear everything. */
export function mayHearOnAlbum(
  context: RequestContext,
  content: Pick<Song, 'profileId' | 'isExclusive'>,
): boolean {
  return paysNothing(context) || mayOpen(context, content);
}
