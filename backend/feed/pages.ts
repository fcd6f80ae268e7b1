import { newestFirst, type Position } from '../content/access';
import { refusal } from '../graphql/refusals';

const USUAL_LIMIT = 10;
const MAX_LIMIT = 50;

interface PageRequest {
  limit?: number | null;
  cursor?: string | null;
}

/**
 * One page of a list, newest first. A cursor holds the place of the last item that was delivered and not a number of
 * items, so whatever is published or deleted meanwhile, the next page goes on exactly there.
 */
export function pageOf<Item extends Position>(items: Item[], { limit: wanted, cursor }: PageRequest) {
  const limit = Math.min(Math.max(wanted ?? USUAL_LIMIT, 1), MAX_LIMIT);
  const last = cursor ? readCursor(cursor) : null;
  const rest = items.filter((item) => !last || newestFirst(last, item) < 0).sort(newestFirst);
  const page = rest.slice(0, limit);
  const end = page.at(-1);
  const hasMore = rest.length > limit;
  return { items: page, pagination: { limit, hasMore, nextCursor: hasMore && end ? cursorOf(end) : null } };
}

function cursorOf({ createdAt, id }: Position): string {
  return Buffer.from(`${createdAt} ${id}`).toString('base64url');
}

function readCursor(cursor: string): Position {
  const [createdAt, id] = Buffer.from(cursor, 'base64url').toString().split(' ');
  if (!createdAt || !id) throw refusal('This page is unknown. Please load the feed again.');
  return { createdAt, id };
}
