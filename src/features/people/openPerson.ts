import type { ImperativeRouter } from 'expo-router';
import type { ImageSource } from '#/core/images/imageSource';
import { ROUTES } from '#/core/navigation/routes';
import { isArtistRole, isBrandUser } from '#/core/session/roles';
import { setSelectedArtist } from '../profiles/selectedArtist';

/** Somebody whose name or picture can be pressed. */
export interface ProfileSheetUser {
  /** The profile's id where it is known, else another one of the person's. */
  id: string;
  profileId?: string;
  username: string;
  displayName: string;
  avatar: ImageSource;
  /** The profile's id, of an artist. */
  artistId?: string;
  /** The profile's id, of a brand. */
  brandId?: string;
}

/** What a `ProfileSheetUser` needs so that a press leads to the right place. Fans need nothing. */
export function profileFieldsByRole(
  role: string | null | undefined,
  profileId: string | null | undefined,
): Pick<ProfileSheetUser, 'artistId' | 'brandId'> {
  if (!profileId) return {};
  if (isArtistRole(role)) return { artistId: profileId };
  return isBrandUser(role) ? { brandId: profileId } : {};
}

/** Artists and brands have a page. Anybody else is shown by `openUserSheet`, mostly that of `UserProfileSheets`. */
export function navigateProfileByRole<Person extends ProfileSheetUser>(
  router: Pick<ImperativeRouter, 'push'>,
  person: Person,
  openUserSheet: (person: Person) => void,
): void {
  const { artistId, brandId, displayName: name, username } = person;
  if (artistId) {
    openArtist(router, { ...person, id: artistId });
  } else if (brandId) {
    const params = { name, brandName: name, username, profileId: brandId };
    router.push({ pathname: ROUTES.BRAND_PROFILE, params });
  } else {
    openUserSheet(person);
  }
}

export function openArtist(
  router: Pick<ImperativeRouter, 'push'>,
  { id, displayName: name, avatar }: Pick<ProfileSheetUser, 'id' | 'displayName' | 'avatar'>,
): void {
  setSelectedArtist({ id, name, avatar });
  router.push({ pathname: ROUTES.ARTIST_PROFILE, params: { name, profileId: id } });
}
