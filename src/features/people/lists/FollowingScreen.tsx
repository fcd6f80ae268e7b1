import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import type { ListScreenProps } from '#/features/tabs/ListScreen';
import { useFollow } from '../artists/useFollowing';
import { RowButton } from './RowButton';
import { type ListUser, UserListScreen } from './UserListScreen';

interface FollowingScreenProps
  extends Pick<ListScreenProps<ListUser>, 'query' | 'errorText' | 'emptyText' | 'activeTab'> {
  users: readonly ListUser[];
  /** Whose texts the screen has. */
  translationNamespace: 'Following' | 'Followers' | 'Likes';
  onUserPress: (user: ListUser) => void;
  /** For people of another kind than those whom the texts speak of. They can't be searched. */
  title?: string;
}

/** People, of whom the artists can be followed right here. */
export function FollowingScreen({ translationNamespace, title, ...list }: FollowingScreenProps) {
  const t = useTranslation(translationNamespace);
  return (
    <UserListScreen
      {...list}
      title={title ?? t('title')}
      searchPlaceholder={title === undefined ? t('search.placeholder') : undefined}
      renderControl={({ artistId, username, isFollowing }) =>
        artistId ? (
          <FollowButton
            artistId={artistId}
            username={username}
            isKnownFollowed={isFollowing}
            translationNamespace={translationNamespace}
          />
        ) : null
      }
    />
  );
}

interface FollowButtonProps extends Pick<FollowingScreenProps, 'translationNamespace'> {
  artistId: string;
  username: string;
  isKnownFollowed: boolean | undefined;
}

/** Nothing for oneself, nor before it is known whom the viewer follows. */
function FollowButton({ artistId, username, isKnownFollowed, translationNamespace }: FollowButtonProps) {
  const t = useTranslation(translationNamespace);
  const ownProfileId = useSession().user?.profileId;
  const { isLoading, isFollowing, toggleFollow } = useFollow(artistId, { isKnownFollowed });
  if (isLoading || artistId === ownProfileId) return null;

  const state = isFollowing ? 'following' : 'follow';
  return (
    <RowButton
      title={t(`actions.${state}`)}
      accessibilityLabel={t(`accessibility.${state}`, { username })}
      look={state === 'following' ? 'done' : 'offer'}
      onPress={toggleFollow}
    />
  );
}
