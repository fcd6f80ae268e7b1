import { randomUUID } from 'node:crypto';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import { requireActingProfile } from '../profiles/ownership';
import type { Table } from '../table';
import type { Content } from './records';

interface SentFlags {
  isExclusive?: boolean | null;
  isPublished?: boolean | null;
}

/** What everything begins with that an artist makes. It is a draft until somebody says otherwise. */
export function newContent(profileId: string, { isExclusive, isPublished }: SentFlags): Content {
  const createdAt = new Date().toISOString();
  return {
    id: randomUUID(),
    profileId,
    isExclusive: isExclusive ?? false,
    isPublished: isPublished ?? false,
    createdAt,
    updatedAt: createdAt,
  };
}

/** What any change of it brings along. What wasn't sent stays. */
export function changedContent(content: Content, { isExclusive, isPublished }: SentFlags): Partial<Content> {
  return {
    isExclusive: isExclusive ?? content.isExclusive,
    isPublished: isPublished ?? content.isPublished,
    updatedAt: new Date().toISOString(),
  };
}

/** Something that the artist, in whose name the caller acts, has published. */
export function requireOwnContent<Row extends Content>(
  context: RequestContext,
  table: Table<Row>,
  id: string,
  profileId: string,
): Row {
  const artist = requireActingProfile(context, profileId);
  const content = table.get(id);
  if (content?.profileId !== artist.id) throw refusal("This doesn't exist any more.");
  return content;
}
