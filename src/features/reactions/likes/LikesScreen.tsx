import { skipToken, useQuery } from '@tanstack/react-query';
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useState } from 'react';
import { isLikeContentType } from '#/core/constants/postTypes';
import { artistPicture } from '#/core/images/artistPicture';
import { useIsLookedAt } from '#/core/navigation/inFront';
import { getRouteParam } from '#/core/navigation/parameters';
import { isArtistRole } from '#/core/session/roles';
import { useTranslation } from '#/core/texts/I18nProvider';
import { FollowingScreen } from '#/features/people/lists/FollowingScreen';
import type { ListUser } from '#/features/people/lists/UserListScreen';
import {
  navigateProfileByRole,
  type ProfileSheetUser,
  profileFieldsByRole,
} from '#/features/people/openPerson';
import { UserProfileSheets } from '../personSheets/UserProfileSheets';
import type { ContentLiker } from './records';
import { getContentLikers } from './service';

/** Who likes something. Asked for anew whenever one comes here. */
export function LikesScreen() {
  const t = useTranslation('Likes');
  const router = useRouter();
  const [person, setPerson] = useState<ProfileSheetUser | null>(null);
  const parameters = useLocalSearchParams();
  const contentId = getRouteParam(parameters.contentId);
  const type = getRouteParam(parameters.type);
  const content = contentId && isLikeContentType(type) ? { contentId, type } : null;

  const likers = useQuery({
    queryKey: ['likers', type, contentId],
    queryFn: content ? () => getContentLikers(content) : skipToken,
    enabled: useIsLookedAt(),
    staleTime: 0,
  });

  return (
    <>
      <FollowingScreen
        translationNamespace="Likes"
        users={(likers.data ?? []).map(toListUser)}
        query={content && likers}
        errorText={t(content ? 'error' : 'unavailable')}
        emptyText={t('empty')}
        onUserPress={(user) => navigateProfileByRole(router, user, setPerson)}
      />
      <UserProfileSheets user={person} onClose={() => setPerson(null)} />
    </>
  );
}

function toListUser({
  profileId,
  fullName,
  username,
  profileUrl,
  isVerified,
  role,
  isFollowing,
}: ContentLiker): ListUser {
  return {
    id: profileId,
    profileId,
    ...profileFieldsByRole(role, profileId),
    username: username ?? '',
    displayName: fullName || username || '',
    avatar: artistPicture(profileUrl),
    verified: isVerified === true && isArtistRole(role),
    isFollowing: isFollowing ?? undefined,
  };
}
