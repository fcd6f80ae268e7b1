import { stripAt } from './handles';
import type { UserProfile } from './records';

const spaced = (name: string) => name.trim().toLowerCase().replace(/\s+/g, ' ');
const hyphenated = (name: string) => spaced(name).replace(/ /g, '-');

/**
 * Whether an item's artist is this profile, for items that may come without an id. All that the app shows today have one,
 * so its screens compare ids. Artists share names: these count only where an id is missing.
 */
export function isSameArtist(
  name: string | null | undefined,
  profile: Partial<UserProfile>,
  artistId?: string | null,
): boolean {
  const ids = [profile.profileId, profile.id, profile.userId].filter(Boolean);
  if (artistId && ids.length > 0) return ids.includes(artistId);

  const sought = spaced(name ?? '');
  if (!sought) return false;
  const fullName = spaced(profile.fullName ?? '');
  const username = stripAt(profile.username?.trim());
  const names = [fullName, spaced(username), spaced(username.replaceAll('-', ' '))];
  return names.includes(sought) || hyphenated(fullName) === hyphenated(sought);
}
