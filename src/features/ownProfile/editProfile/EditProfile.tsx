import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { useProfile } from '#/features/profiles/queries';
import { ProfilePending } from '../ProfilePending';
import { EditProfileForm } from './EditProfileForm';

/** What the signed-in person tells of themselves. Every kind of account has it. */
export function EditProfile() {
  const t = useTranslation('EditProfile');
  const { colors } = useTheme().theme;
  const router = useRouter();
  const profile = useProfile();
  const leave = () => navigateBackOrReplace(router, ROUTES.FEED);

  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <ScreenHeader title={t('title')} onBack={leave} />
      {profile.data ? (
        <EditProfileForm profile={profile.data} onSaved={leave} />
      ) : (
        <View style={styles.pending}>
          <ProfilePending profile={profile} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, pending: { padding: spacing.s4 } });
