import { createHash } from 'node:crypto';
import { listContent, mayOpen, newestFirst } from '../content/access';
import type { RequestContext } from '../graphql/context';
import type { PlayPosition } from '../graphql/resolvers.generated';
import type { Album, Song } from './records';
import { mayHearOnAlbum, tracksOf } from './tracks';

/** What the caller may not hear is left out, but for the song that was asked for. */
export interface PlacedSong {
  song: Song;
  position: PlayPosition;
}

const MOST_NEXT = 5;

/** A song among its artist's, newest first. A track of an album stands where the album would. */
export function windowOfSong(context: RequestContext, current: Song): PlacedSong[] {
  const others = listContent(context, context.database.songs, current.profileId).filter(
    (song) => song.id !== current.id && mayOpen(context, song),
  );
  return around(current, [...others, current].sort(newestFirst));
}

/** Null when the album has no such track. */
export function windowOfTrack(
  context: RequestContext,
  album: Album,
  trackId: string,
  isShuffled: boolean,
): PlacedSong[] | null {
  const tracks = tracksOf(album);
  const current = tracks.find(({ id }) => id === trackId);
  if (!current) return null;
  const circle = tracks.filter((track) => track === current || mayHearOnAlbum(context, track));
  return isShuffled ? wholeCircle(current, shuffled(circle, context.viewer.id)) : around(current, circle);
}

/** One before it and the next few. An only song is its own neighbour. */
function around(current: Song, circle: Song[]): PlacedSong[] {
  const others = startingAfter(current, circle);
  const next = others.length > 0 ? others : [current];
  return [
    ...next.slice(-1).map((song) => ({ song, position: 'previous' as const })),
    { song: current, position: 'current' },
    ...next.slice(0, MOST_NEXT).map((song) => ({ song, position: 'next' as const })),
  ];
}

/** Each song once. */
function wholeCircle(current: Song, circle: Song[]): PlacedSong[] {
  const next = startingAfter(current, circle);
  // Of two songs, the other one is the next.
  const previous = next.length > 1 ? next.splice(-1) : [];
  return [
    ...previous.map((song) => ({ song, position: 'previous' as const })),
    { song: current, position: 'current' },
    ...next.map((song) => ({ song, position: 'next' as const })),
  ];
}

function startingAfter(current: Song, circle: Song[]): Song[] {
  const place = circle.indexOf(current);
  return [...circle.slice(place + 1), ...circle.slice(0, place)];
}

/** In an order that looks like chance and stays the same for this listener. */
function shuffled(tracks: Song[], userId: string): Song[] {
  const lot = ({ id }: Song) => createHash('sha256').update(`${userId} ${id}`).digest('hex');
  return [...tracks].sort((a, b) => (lot(a) < lot(b) ? -1 : 1));
}
