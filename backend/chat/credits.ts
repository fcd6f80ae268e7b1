/*
 * Finds a user's row of message credits with one artist, and an artist's profile by its id.
 */
import type { Database } from '../database';
import { isArtist } from '../profiles/ownership';
import type { Profile } from '../profiles/records';
import type { MessageCredits } from './records';

export function findCredits(
  { messageCredits }: Database,
  userId: string,
  artistProfileId: string,
): MessageCredits | null {
  // Null until there is a row for the pair; giveMessages adds it with the first purchase.
  return messageCredits.find((row) => row.userId === userId && row.artistProfileId === artistProfileId);
}

/** Only an artist who has been let in can be written to. */
export function findArtist(database: Database, profileId: string): Profile | null {
  const profile = database.profiles.get(profileId);
  return profile && isArtist(database, profile) ? profile : null;
}
