import { isArtistRole } from '#/core/session/roles';
import { type SessionUser, useSession } from '#/core/session/sessionStore';
import { useArtistList } from './queries';
import type { ArtistSummary } from './records';

/** Nobody follows or writes to themselves, nor the other profiles of their account. */
export const withoutOwnProfiles = (artists: ArtistSummary[], user: SessionUser | null): ArtistSummary[] =>
  artists.filter((artist) => !isOwn(artist, user));

/** Tells by an artist's profile id whether it is the viewer's: the one in use, or another of their account. */
export function useIsOwnArtist({ enabled = true } = {}): (profileId: string | null | undefined) => boolean {
  const { user } = useSession();
  const { data: artists = [] } = useArtistList({ enabled: enabled && isArtistRole(user?.role) });
  return (profileId) => artists.some((artist) => artist.id === profileId && isOwn(artist, user));
}

/** All profiles of an account share its address. */
function isOwn({ id, email }: ArtistSummary, user: SessionUser | null): boolean {
  const ownEmail = normalize(user?.email);
  return id === user?.profileId || Boolean(ownEmail && normalize(email) === ownEmail);
}

const normalize = (email: string | null | undefined) => email?.trim().toLowerCase();
