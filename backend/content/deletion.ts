/*
 * Deletes one piece of an artist's content together with the reactions to it. Somebody else's
 * content and an unknown id get the same answer, without a throw.
 */
import type { RequestContext } from '../graphql/context';
import { requireActingProfile } from '../profiles/ownership';
import type { Table } from '../table';
import { deleteReactions } from './reachable';
import type { Content } from './records';

/** By the artist only, with all that people have left there. */
export function deleteContent<Row extends Content>(
  context: RequestContext,
  table: Table<Row>,
  id: string,
  profileId: string,
  partsOf: (content: Row) => string[] = () => [],
) {
  const artist = requireActingProfile(context, profileId);
  const content = table.get(id);
  if (content?.profileId !== artist.id) return { success: false, message: "This doesn't exist any more." };
  // Only the reactions to the parts go here; the parts' own rows are left to the caller.
  deleteReactions(context, id, ...partsOf(content));
  table.delete(id);
  return { success: true, message: 'It is deleted.' };
}
