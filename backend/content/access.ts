import type { Database } from '../database';
import type { RequestContext } from '../graphql/context';
import { findSubscription, hasAccess } from '../subscriptions/access';
import type { Table } from '../table';
import type { Content } from './records';

type Opened = Pick<Content, 'profileId' | 'isExclusive'>;

/** Whether the caller gets the sharp pictures, the sound and the moving pictures. */
export function mayOpen({ database, viewer }: RequestContext, content: Opened): boolean {
  if (!content.isExclusive || isOwn(database, viewer.id, content)) return true;
  const subscription = findSubscription(database, viewer.id, content.profileId);
  return subscription !== null && hasAccess(subscription);
}

/**
 * Pictures and attachments ("uploads/…") are, but for the pictures that only subscribers get. These know the address:
 * so it stays closed when the post is gone.
 */
export function isOpenToAll({ formerExclusivePictures, posts }: Database, file: string): boolean {
  const holders = posts.filter(({ images }) => images.includes(file));
  const isExclusive =
    holders.length > 0 ? holders.some((post) => post.isExclusive) : formerExclusivePictures.has(file);
  return file.startsWith('uploads/') && !isExclusive;
}

/** Drafts, and what artists published who aren't let in, are nobody else's business. */
export function isPublic(database: Database, { isPublished, profileId }: Content): boolean {
  return isPublished && database.profiles.get(profileId)?.isApproved === true;
}

export function findContent<Row extends Content>(
  { database, viewer }: RequestContext,
  table: Table<Row>,
  id: string,
): Row | null {
  const content = table.get(id);
  return content && (isPublic(database, content) || isOwn(database, viewer.id, content)) ? content : null;
}

/** An artist's, newest first. */
export function listContent<Row extends Content>(
  { database, viewer }: RequestContext,
  table: Table<Row>,
  profileId: string,
): Row[] {
  return table
    .filter((content) => content.profileId === profileId)
    .filter((content) => isPublic(database, content) || isOwn(database, viewer.id, content))
    .sort(newestFirst);
}

/** How many things of all kinds an artist has published, as the caller sees it. */
export function countContent(context: RequestContext, profileId: string): number {
  const { posts, songs, albums, videos, events, competitions } = context.database;
  const count = <Row extends Content>(table: Table<Row>) => listContent(context, table, profileId).length;
  return count(posts) + count(songs) + count(albums) + count(videos) + count(events) + count(competitions);
}

/** Things of the same moment keep one order, whenever they are asked for. */
export function newestFirst(a: Position, b: Position): number {
  return compare(b.createdAt, a.createdAt) || compare(a.id, b.id);
}

export type Position = Pick<Content, 'id' | 'createdAt'>;

const compare = (a: string, b: string) => (a < b ? -1 : a > b ? 1 : 0);

function isOwn(database: Database, userId: string, { profileId }: Pick<Content, 'profileId'>): boolean {
  return database.profiles.get(profileId)?.userId === userId;
}
