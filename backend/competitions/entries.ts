/*
 * Ranks a competition's entries and turns an entry into what the app shows of its entrant and its
 * file. The ranking is worked out anew on each call from the entries, likes and comments, so there
 * is no stored rank to keep in step.
 */
import { countByContent } from '../content/counts';
import { findReachable, requireOpenContent } from '../content/reachable';
import type { RequestContext } from '../graphql/context';
import { addressOf } from '../media/addresses';
import type { CompetitionEntry } from './records';

export function entriesOf({ database }: RequestContext, competitionId: string): CompetitionEntry[] {
  return database.competitionEntries.filter((entry) => entry.competitionId === competitionId);
}

/** Most claps first, then who came first. Only for whom the competition is open. */
export function rankedEntries(context: RequestContext, competitionId: string) {
  requireOpenContent(context, 'COMPETITION', competitionId);
  // Both maps run over the whole table once, so that each entry below costs one lookup. Entries
  // with 3, 5 and 3 claps come out as the 5 first, then the earlier of the two 3s.
  const claps = countByContent(context.database.likes);
  const comments = countByContent(context.database.comments);
  return entriesOf(context, competitionId)
    .map((entry) => ({
      entry,
      clapsCount: claps.get(entry.id) ?? 0,
      commentsCount: comments.get(entry.id) ?? 0,
    }))
    .sort((a, b) => b.clapsCount - a.clapsCount || (a.entry.createdAt < b.entry.createdAt ? -1 : 1));
}

/**
 * A competition that the caller can't see gives null here, while one for subscribers only still
 * makes rankedEntries throw.
 */
export function findEntry(context: RequestContext, competitionId: string, entryId: string) {
  if (!findReachable(context, 'COMPETITION', competitionId)) return null;
  return rankedEntries(context, competitionId).find(({ entry }) => entry.id === entryId) ?? null;
}

/**
 * A profile that is gone leaves userId empty and the names undefined; the entry itself still
 * shows.
 */
export function entrantOf({ database, origin }: RequestContext, { profileId }: CompetitionEntry) {
  const person = database.profiles.get(profileId);
  return {
    profileId,
    userId: person?.userId ?? '',
    username: person?.username,
    // Without one, the username stands in.
    fullName: person?.fullName || null,
    profileUrl: addressOf(person?.picture ?? null, origin),
    role: person && database.users.get(person.userId)?.role,
  };
}

export function entryMedia(context: RequestContext, { method, file }: CompetitionEntry) {
  const url = playableAddress(context, file);
  return {
    imageUrl: method === 'PHOTO' ? url : null,
    audioUrl: method === 'AUDIO' ? url : null,
    videoUrl: method === 'VIDEO' ? url : null,
  };
}

/** Sounds and videos open by signed addresses only. */
export function playableAddress({ objects, origin }: RequestContext, file: string | null): string | null {
  return file?.startsWith('media/') ? objects.signedAddress(origin, file).url : addressOf(file, origin);
}
