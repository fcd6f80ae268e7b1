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
  const stats = [
    { label: t('stats.following'), count: followingCount, route: ROUTES.FOLLOWING },
    { label: t('stats.subscriptions'), count: subscriptionsCount, route: ROUTES.SUBSCRIPTIONS },
    { label: t('stats.saved'), count: savedCount },
  ];

  return (
    <ProfileSection style={styles.row}>
      {stats.map(({ label, count, route }, index) => {
        const style = [styles.column, index > 0 && [styles.line, { borderLeftColor: colors.divider }]];
        const number = <ProfileCount label={label} count={count} />;
        if (!route) {
          return (
            <View key={label} style={style}>
              {number}
            </View>
          );
        }
        return (
          <Pressable
            key={label}
            accessibilityRole="button"
            accessibilityLabel={label}
            aria-valuetext={count === undefined ? undefined : String(count)}
            onPress={() => router.push({ pathname: route, params: { activeTab: BOTTOM_TABS.PROFILE } })}
            style={style}
          >
            {number}
          </Pressable>
        );
      })}
    </ProfileSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: spacing.s2_5, paddingHorizontal: 0 },
  column: { flex: 1 },
  line: { borderLeftWidth: stroke.s2 },
});
