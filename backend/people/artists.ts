import type { Database } from '../database';
import { isArtist } from '../profiles/ownership';
import type { Profile } from '../profiles/records';

/** So many artists, those with most followers, count as trending. */
export const TRENDING_COUNT = 10;

/** All artists that have been let in. */
export function artistsOf(database: Database): Profile[] {
  return database.profiles.filter((profile) => isArtist(database, profile));
}

export function mostFollowedArtists(database: Database): Profile[] {
  const followers = new Map<string, number>();
  for (const { artistId } of database.follows) followers.set(artistId, (followers.get(artistId) ?? 0) + 1);
  return artistsOf(database).sort((a, b) => (followers.get(b.id) ?? 0) - (followers.get(a.id) ?? 0));
}
