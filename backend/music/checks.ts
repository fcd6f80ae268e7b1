/*
 * Turns what a client sends for songs and albums into values to be stored, or throws a refusal.
 * Text that is null or missing is treated as empty, and each field has its own answer to that.
 * Files and media go through the ownership lookups, which are also told what the song or album
 * already holds.
 */
import { randomUUID } from 'node:crypto';
import { checkFilledText, checkList, checkText } from '../checks';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type { AlbumTrackInput } from '../graphql/resolvers.generated';
import { ownFileKey, ownMedium } from '../media/ownFiles';
import type { Profile } from '../profiles/records';
import type { AlbumTrack } from './records';

export const MAX_ARTISTS = 500;
const MAX_TRACKS = 200;

type Sent = string | null | undefined;
export const checkTitle = (text: Sent) => checkFilledText('a title', text ?? '', 200);
export const checkDescription = (text: Sent) => checkText('a description', text ?? '', 5000);
/** Whoever names nobody has made the album alone. */
export const checkMainArtists = (text: Sent, { fullName, username }: Profile) =>
  checkText('the main artists', text ?? '', MAX_ARTISTS) || fullName || username;
/**
 * Empty becomes null, so sending '' clears a stored ISRC.
 */
export const checkIsrc = (text: Sent) => checkText('an ISRC', text ?? '', 50) || null;

/**
 * An id that is missing, empty or unknown gets the same refusal.
 */
export function checkGenre({ database }: RequestContext, id: Sent): string {
  const genre = id && database.genres.get(id);
  if (genre) return genre.id;
  throw refusal('Please choose one of the genres.');
}

/**
 * No key means no artwork. `held` is the key in use before a change; a new song or album has none.
 */
export function checkArtwork(context: RequestContext, key: Sent, held: string | null = null): string | null {
  return key ? ownFileKey(context, key, [held]) : null;
}

/**
 * `held` are those that the album has: a track with an id is one of them. The tracks of a new album come out with it, the
 * others when they say so.
 */
export function checkTracks(
  context: RequestContext,
  sent: readonly AlbumTrackInput[],
  held?: readonly AlbumTrack[],
): AlbumTrack[] {
  if (sent.length === 0) throw refusal('An album has one track at least.');
  // The tracks that no sent one has claimed yet. For a new album the map is empty, so any id sent
  // with it is refused.
  const left = new Map(held?.map((track) => [track.id, track]));
  const heldMedia = held?.map(({ mediaId }) => mediaId);
  return checkList('tracks', sent, MAX_TRACKS).map(({ id, mediaId, title, isrc, ...flags }) => {
    // Has to be read before `delete` takes the track out. If an id is sent twice, the second finds
    // nothing left and is refused.
    const before = id ? left.get(id) : undefined;
    // Each only once.
    if (id && !left.delete(id)) throw refusal("One of the tracks isn't on the album any more.");
    // Title and ISRC are taken from what is sent and not from the former track, so leaving out the
    // ISRC clears it.
    return {
      id: id ?? randomUUID(),
      mediaId: ownMedium(context, mediaId, 'AUDIO', heldMedia).id,
      title: checkTitle(title),
      isrc: checkIsrc(isrc),
      isExclusive: flags.isExclusive ?? before?.isExclusive ?? false,
      isPublished: flags.isPublished ?? !held,
    };
  });
}
