import { DEFAULT_ARTIST_NAME } from '#/core/constants/names';
import type { ImageSource } from '#/core/images/imageSource';
import { personPicture } from '#/core/images/personPicture';
import type { ArtistSummary } from '#/features/people/artists/records';
import { buildHandle } from '#/features/profiles/handles';

/** One of the person's artist profiles. */
export interface ArtistAccountOption {
  /** The artist profile's id. */
  id: string;
  name: string;
  handle: string;
  avatar: ImageSource;
}

const DEFAULT_ARTIST_HANDLE = '@artist';

/** All profiles of an account share its address. */
export function getArtistAccounts(
  artists: readonly ArtistSummary[],
  email: string | undefined,
): ArtistAccountOption[] {
  const own = normalize(email);
  if (!own) return [];
  return artists
    .filter((artist) => normalize(artist.email) === own)
    .map(({ id, username, fullName, profilePicture }) => ({
      id,
      name: fullName?.trim() || username || DEFAULT_ARTIST_NAME,
      handle: buildHandle(username || fullName) || DEFAULT_ARTIST_HANDLE,
      avatar: personPicture(profilePicture),
    }));
}

const normalize = (email: string | null | undefined) => email?.trim().toLowerCase() ?? '';
