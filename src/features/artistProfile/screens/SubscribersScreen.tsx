import { useLocalSearchParams, useRouter } from 'expo-router';
import { useState } from 'react';
import { artistPicture } from '#/core/images/artistPicture';
import { getRouteParam } from '#/core/navigation/parameters';
import { useDebounce } from '#/core/search/useDebounce';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useArtistSubscribers } from '#/features/payments/subscriptions/queries';
import type { ArtistSubscriber } from '#/features/payments/subscriptions/records';
import { useArtistFollowers } from '#/features/people/artists/queries';
import type { ArtistFollower } from '#/features/people/artists/records';
import { type ListUser, UserListScreen } from '#/features/people/lists/UserListScreen';
import {
  navigateProfileByRole,
  type ProfileSheetUser,
  profileFieldsByRole,
} from '#/features/people/openPerson';
import { UserProfileSheets } from '#/features/reactions/personSheets/UserProfileSheets';

/** Who subscribes to an artist; without an id, who subscribes to the viewer. The server searches. */
export function SubscribersScreen() {
  const t = useTranslation('ArtistSubscribers');
  const router = useRouter();
  const [person, setPerson] = useState<ProfileSheetUser | null>(null);
  const ownId = useSession().user?.profileId;
  const profileId = getRouteParam(useLocalSearchParams().profileId) || ownId || null;
  const [search, setSearch] = useState('');
  const subscribers = useArtistSubscribers(profileId, useDebounce(search));
  const { data: followers } = useArtistFollowers(profileId);

  return (
    <>
      <UserListScreen
        title={t('title')}
        searchPlaceholder={t('search.placeholder')}
        users={(subscribers.data ?? []).map((subscriber, index) =>
          toListUser(
            subscriber,
            index,
            followers?.find(({ username }) => username === subscriber.userName),
          ),
        )}
        query={profileId === null ? null : subscribers}
        errorText={t('loadError')}
        emptyText={t(search.trim() ? 'noResults' : 'empty')}
        canRefresh
        onSearchChange={setSearch}
        onUserPress={(user) => navigateProfileByRole(router, user, setPerson)}
      />
      <UserProfileSheets user={person} onClose={() => setPerson(null)} />
    </>
  );
}

/** The server names subscribers without their ids. Most of them follow the artist too, and have one there. */
function toListUser(
  { userName, fullName, avatar }: ArtistSubscriber,
  index: number,
  follower: ArtistFollower | undefined,
): ListUser {
  return {
    id: userName || `subscriber-${index}`,
    profileId: follower?.id,
    ...profileFieldsByRole(follower?.role, follower?.id),
    username: userName,
    displayName: fullName || userName || 'Subscriber',
    avatar: artistPicture(avatar),
  };
}
