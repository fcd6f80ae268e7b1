import { useRouter } from 'expo-router';
import { StyleSheet } from 'react-native';
import { artistPicture } from '#/core/images/artistPicture';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { useArtistList } from '#/features/people/artists/queries';
import { type ListUser, UserListScreen } from '#/features/people/lists/UserListScreen';
import { chooseArtist } from '../pledgeForm/artistChoice';

/** Whom a pledge is for: hands the chosen artist back to the form. */
export function SuggestedArtists() {
  const t = useTranslation('SuggestedArtists');
  const router = useRouter();
  const artists = useArtistList();

  const choose = ({ id, displayName, avatar }: ListUser) => {
    chooseArtist({ id, name: displayName, avatar });
    navigateBackOrReplace(router, ROUTES.CREATE_PLEDGE);
  };

  return (
    <UserListScreen
      title={t('title')}
      searchPlaceholder={t('search')}
      users={(artists.data ?? []).map(({ id, username, fullName, profilePicture }) => ({
        id,
        username,
        displayName: fullName || username || t('unknownArtist'),
        avatar: artistPicture(profilePicture),
        verified: true,
      }))}
      query={artists}
      errorText={t('loadError')}
      emptyText={t('empty')}
      renderControl={(artist) => (
        <Button
          size="sm"
          title={t('select')}
          accessibilityLabel={t('selectArtist', { name: artist.displayName })}
          onPress={() => choose(artist)}
          style={styles.select}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ select: { minWidth: 120, height: 32 } });
