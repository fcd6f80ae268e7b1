import { useRouter } from 'expo-router';
import { Pressable, StyleSheet, View } from 'react-native';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing, stroke } from '#/design/tokens';
import { ProfileCount } from '#/features/profiles/components/ProfileCount';
import { ProfileSection } from '#/features/profiles/components/ProfileSection';

interface ProfileStatsProps {
  followingCount: number | undefined;
  subscriptionsCount: number | undefined;
  savedCount: number | undefined;
}

/** Three numbers side by side; the first two lead to their lists. */
export function ProfileStats({ followingCount, subscriptionsCount, savedCount }: ProfileStatsProps) {
  const t = useTranslation('Profile');
  const router = useRouter();
  const { colors } = useTheme().theme;
  const open = (pathname: string) => () =>
    router.push({ pathname, params: { activeTab: BOTTOM_TABS.PROFILE } });
  const line = [styles.line, { borderLeftColor: colors.divider }];

  return (
    <ProfileSection style={styles.row}>
      <Pressable accessibilityRole="button" onPress={open(ROUTES.FOLLOWING)} style={styles.column}>
        <ProfileCount label={t('stats.following')} count={followingCount} />
      </Pressable>
      <Pressable
        accessibilityRole="button"
        onPress={open(ROUTES.SUBSCRIPTIONS)}
        style={[styles.column, line]}
      >
        <ProfileCount label={t('stats.subscriptions')} count={subscriptionsCount} />
      </Pressable>
      <View style={[styles.column, line]}>
        <ProfileCount label={t('stats.saved')} count={savedCount} />
      </View>
    </ProfileSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: spacing.s2_5, paddingHorizontal: 0 },
  column: { flex: 1 },
  line: { borderLeftWidth: stroke.s2 },
});
