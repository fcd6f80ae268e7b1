import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ROUTES } from '#/core/navigation/routes';
import { isArtistOrBrandRole } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Text } from '#/design/components/Text';
import { spacing } from '#/design/tokens';
import { ProfileActions } from '#/features/accounts/accountActions/ProfileActions';
import { Profile } from '#/features/ownProfile/Profile';
import { useProfile } from '#/features/profiles/queries';

/** Each kind of account has a page of its own. */
export function OwnProfileTab() {
  const { user } = useSession();
  const { data: profile } = useProfile();
  return isArtistOrBrandRole(user?.role || profile?.category) ? <ProfileToCome /> : <Profile />;
}

/** For artists and brands, until their pages are built. */
function ProfileToCome() {
  const t = useTranslation('Profile');
  const router = useRouter();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.toCome, { paddingTop: top + spacing.s4 }]}>
      <Text variant="h3" role="heading">
        {t('title')}
      </Text>
      <Button title={t('actions.edit')} variant="tertiary" onPress={() => router.push(ROUTES.EDIT_PROFILE)} />
      <Button title={t('actions.settings')} variant="tertiary" onPress={() => router.push(ROUTES.SETTINGS)} />
      <ProfileActions />
    </View>
  );
}

const styles = StyleSheet.create({ toCome: { flex: 1, paddingHorizontal: spacing.s4, gap: spacing.s4 } });
