import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import { keyOfAddress } from './addresses';
import type { Medium } from './records';

/**
 * The key of a file that the caller names, by key or by address, for a record of theirs. It must be an upload of
 * their own, or what the record held before: `held`. Every change that takes a file asks here, before it changes
 * anything, and stores the answer.
 */
export function ownFileKey(
  { objects, origin, viewer }: RequestContext,
  named: string,
  held: readonly (string | null)[] = [],
): string {
  const key = keyOfAddress(named.trim(), origin);
  if (held.includes(key) || objects.hasUploadOf(viewer.id, key)) return key;
  throw refusal("This file isn't one of your uploads. Please choose it again.");
}

/** The same for a song's or a video's file, which goes by the id of its medium: one that has arrived whole. */
export function ownMedium(
  { database, viewer }: RequestContext,
  mediaId: string,
  type: Medium['type'],
  held: readonly string[] = [],
): Medium {
  const medium = database.media.get(mediaId);
  const isOwn = medium && database.profiles.get(medium.profileId)?.userId === viewer.id;
  if (medium?.type === type && medium.isConfirmed && (isOwn || held.includes(mediaId))) return medium;
  throw refusal("This file isn't one of your uploads. Please choose it again.");
}
