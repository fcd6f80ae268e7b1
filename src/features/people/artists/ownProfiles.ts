import type { SessionUser } from '#/core/session/sessionStore';
import type { ArtistSummary } from './records';

/** Nobody follows or writes to themselves, nor the other profiles of their account, which share its address. */
export function withoutOwnProfiles(artists: ArtistSummary[], user: SessionUser | null): ArtistSummary[] {
  const ownEmail = normalize(user?.email);
  return artists.filter(
    ({ id, email }) => id !== user?.profileId && !(ownEmail && normalize(email) === ownEmail),
  );
}

const normalize = (email: string | null | undefined) => email?.trim().toLowerCase();
