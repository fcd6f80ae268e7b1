/*
 * Lists the followers of one artist by handing them to `FollowingScreen`, which here gets the
 * texts and the query for followers. Each follower is first turned into the `ListUser` that screen
 * expects. A press goes through `navigateProfileByRole`, which can either use the router or set
 * `person`, and a person who is set appears in `UserProfileSheets`.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useState } from 'react';
import { artistPicture } from '#/core/images/artistPicture';
import { getRouteParam } from '#/core/navigation/parameters';
import { isArtistRole } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useArtistFollowers } from '#/features/people/artists/queries';
import type { ArtistFollower } from '#/features/people/artists/records';
import { FollowingScreen } from '#/features/people/lists/FollowingScreen';
import type { ListUser } from '#/features/people/lists/UserListScreen';
import {
  navigateProfileByRole,
  type ProfileSheetUser,
  profileFieldsByRole,
} from '#/features/people/openPerson';
import { UserProfileSheets } from '#/features/reactions/personSheets/UserProfileSheets';

/** Who follows an artist; without an id, who follows the viewer. */
export function FollowersScreen() {
  const t = useTranslation('Followers');
  const router = useRouter();
  const [person, setPerson] = useState<ProfileSheetUser | null>(null);
  const ownId = useSession().user?.profileId;
  // `||` lets an empty route param fall back to the viewer as well. Null remains when the viewer
  // has no profile either, and the list is then given no query at all.
  const profileId = getRouteParam(useLocalSearchParams().profileId) || ownId || null;
  const followers = useArtistFollowers(profileId);

  return (
    <>
      <FollowingScreen
        translationNamespace="Followers"
        users={(followers.data ?? []).map(toListUser)}
        query={profileId === null ? null : followers}
        errorText={t('error')}
        emptyText={t('empty')}
        onUserPress={(user) => navigateProfileByRole(router, user, setPerson)}
      />
      <UserProfileSheets user={person} onClose={() => setPerson(null)} />
    </>
  );
}

function toListUser({
  id,
  username,
  fullName,
  profilePicture,
  role,
  isVerified,
  isFollowing,
}: ArtistFollower): ListUser {
  // The fields after the spread win over what the role supplies. The badge needs both conditions:
  // a verified follower whose role isn't an artist's gets none. An empty full name gives way to
  // the username.
  return {
    id,
    profileId: id,
    ...profileFieldsByRole(role, id),
    username,
    displayName: fullName || username,
    avatar: artistPicture(profilePicture),
    verified: isVerified && isArtistRole(role),
    isFollowing,
  };
}
