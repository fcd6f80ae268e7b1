import type { Database } from '../database';
import type { Profile } from '../profiles/records';
import type { MessageCredits } from './records';

export function findCredits(
  { messageCredits }: Database,
  userId: string,
  artistProfileId: string,
): MessageCredits | null {
  return messageCredits.find((row) => row.userId === userId && row.artistProfileId === artistProfileId);
}

/** Only an artist who has been let in can be written to. */
export function findArtist({ profiles, users }: Database, profileId: string): Profile | null {
  const profile = profiles.get(profileId);
  return profile?.isApproved && users.get(profile.userId)?.role === 'artist' ? profile : null;
}
