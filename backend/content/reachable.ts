import { isOverEverywhere } from '../competitions/deadline';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type { LikeContentType } from '../graphql/resolvers.generated';
import { findAlbumOf, findSong, mayHearOnAlbum } from '../music/tracks';
import { withdrawNews } from '../notifications/withdraw';
import { findContent, mayOpen } from './access';

interface Reachable {
  /** The artist's profile; of an entry, that of the artist whose competition it is. */
  profileId: string;
  isExclusive: boolean;
}

/** What people react to, as far as the caller gets to see it. A track of an album counts as a song. */
export function requireContent(context: RequestContext, type: LikeContentType, id: string): Reachable {
  const content = findReachable(context, type, id);
  if (!content) throw refusal("This doesn't exist any more.");
  return content;
}

/** Who hasn't paid for something exclusive sees that people react to it, and no more. Albums are open to who may hear them. */
export function requireOpenContent(context: RequestContext, type: LikeContentType, id: string): Reachable {
  const content = requireContent(context, type, id);
  const isHeard = type === 'ALBUM' || (type === 'SONG' && findAlbumOf(context.database, id) !== null);
  if (!(isHeard ? mayHearOnAlbum : mayOpen)(context, content)) {
    throw refusal('This is for subscribers only.');
  }
  return content;
}

/** What people can still react to: an entry only while its competition runs. */
export function requireRunningContent(context: RequestContext, type: LikeContentType, id: string): Reachable {
  const content = requireOpenContent(context, type, id);
  const { competitions, competitionEntries } = context.database;
  const competition = type === 'ENTRY' && competitions.get(competitionEntries.get(id)?.competitionId ?? '');
  if (competition && isOverEverywhere(competition.endDate)) throw refusal('This competition has ended.');
  return content;
}

export function findReachable(context: RequestContext, type: LikeContentType, id: string): Reachable | null {
  const { posts, albums, videos, events, competitions, competitionEntries } = context.database;
  switch (type) {
    case 'POST':
      return findContent(context, posts, id);
    case 'SONG':
      return findSong(context, id);
    case 'ALBUM':
      return findContent(context, albums, id);
    case 'VIDEO':
      return findContent(context, videos, id);
    case 'EVENT':
      return findContent(context, events, id);
    case 'COMPETITION':
      return findContent(context, competitions, id);
    case 'ENTRY': {
      const entry = competitionEntries.get(id);
      return entry && findContent(context, competitions, entry.competitionId);
    }
  }
}

/** Takes away what people have left at a thing that is deleted, and what others were told of it. */
export function deleteReactions({ database, documents }: RequestContext, ...contentIds: string[]): void {
  const { likes, comments, savedContent } = database;
  for (const table of [likes, comments, savedContent]) {
    for (const row of table.filter(({ contentId }) => contentIds.includes(contentId))) table.delete(row.id);
  }
  withdrawNews(documents, contentIds);
}
