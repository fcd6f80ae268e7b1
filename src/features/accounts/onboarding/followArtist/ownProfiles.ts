import type { SessionUser } from '#/core/session/sessionStore';
import type { ArtistSummary } from '#/features/people/artists/records';
import { normalizeEmail } from '../../service';

/** Nobody can follow themselves, nor the other profiles of their account. */
export function withoutOwnProfiles(artists: ArtistSummary[], user: SessionUser | null): ArtistSummary[] {
  const ownEmail = normalizeEmail(user?.email ?? '');
  return artists.filter(
    ({ id, email }) => id !== user?.profileId && !(email && normalizeEmail(email) === ownEmail),
  );
}
