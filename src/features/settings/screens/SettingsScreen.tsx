import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { ROUTES } from '#/core/navigation/routes';
import { isArtistOrBrandRole } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { SettingsSubPageLayout } from '#/design/components/SettingsSubPageLayout';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { ProfileActions } from '#/features/accounts/accountActions/ProfileActions';
import { useUploads } from '#/features/creation/uploads/uploadJobs';
import { SettingsRow } from '../components/SettingsRow';
import { settingsItemsFor } from '../items';

/** The list from which every settings page opens. */
export function SettingsScreen() {
  const t = useTranslation('Settings');
  const router = useRouter();
  const { raised } = useTheme().theme.colors;
  const role = useSession().user?.role;
  const items = settingsItemsFor(role);
  const hasUnpublished = useUploads(({ jobs }) => jobs.some(({ phase }) => phase !== 'success'));

  return (
    <SettingsSubPageLayout transparentContent title={t('title')} parent={ROUTES.FEED}>
      <View style={styles.blocks}>
        <View style={[styles.card, { backgroundColor: raised }]}>
          {items.map(({ key, route }, index) => (
            <SettingsRow
              key={key}
              label={t(`items.${key}`)}
              isLast={index === items.length - 1}
              onPress={() => router.push(route)}
            />
          ))}
        </View>
        {/* Fans have them on their profile. */}
        {isArtistOrBrandRole(role) && <ProfileActions hasUnpublished={hasUnpublished} />}
      </View>
    </SettingsSubPageLayout>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: spacing.s7 },
  card: { borderRadius: radius.r6 },
});
