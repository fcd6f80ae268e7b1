import { StyleSheet } from 'react-native';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { useFollowing } from '../artists/useFollowing';
import { type ListUser, UserListScreen } from './UserListScreen';

interface FollowingScreenProps {
  users: readonly ListUser[];
  /** Whose texts the screen has. */
  translationNamespace: 'Following' | 'Followers' | 'Likes';
  isLoading: boolean;
  statusMessage?: string;
  onRetry?: () => void;
  onUserPress: (user: ListUser) => void;
}

/** People, of whom the artists can be followed right here. */
export function FollowingScreen({ translationNamespace, isLoading, ...list }: FollowingScreenProps) {
  const t = useTranslation(translationNamespace);
  const ownProfileId = useSession().user?.profileId;
  const following = useFollowing();

  return (
    <UserListScreen
      {...list}
      title={t('title')}
      searchPlaceholder={t('search.placeholder')}
      isLoading={isLoading || following.isLoading}
      renderControl={({ artistId, username }) => {
        if (!artistId || artistId === ownProfileId) return null;
        const isFollowing = following.isFollowing(artistId);
        const state = isFollowing ? 'following' : 'follow';
        return (
          <Button
            size="sm"
            title={t(`actions.${state}`)}
            accessibilityLabel={t(`accessibility.${state}`, { username })}
            variant={isFollowing ? 'secondary' : 'primary'}
            onPress={() => void following.toggleFollow(artistId)}
            style={styles.button}
          />
        );
      }}
    />
  );
}

const styles = StyleSheet.create({ button: { minWidth: 105, height: 32 } });
