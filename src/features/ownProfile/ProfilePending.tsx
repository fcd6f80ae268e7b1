import { ActivityIndicator, StyleSheet } from 'react-native';
import { explain } from '#/core/api/explain';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { Button } from '#/design/components/Button';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, spacing } from '#/design/tokens';
import { ProfileSection } from '#/features/profiles/components/ProfileSection';
import type { useProfile } from '#/features/profiles/queries';

/** Stands where the profile will be, while it loads and when it can't be had. */
export function ProfilePending({ profile }: { profile: ReturnType<typeof useProfile> }) {
  const t = useTranslation('Profile');
  const { colors } = useTheme().theme;
  if (profile.isFetching) {
    return (
      <ProfileSection style={styles.box}>
        <ActivityIndicator color={colors.textPrimary} />
        <Text variant="p2" color={colors.textTertiary}>
          {t('loading')}
        </Text>
      </ProfileSection>
    );
  }
  if (!profile.error) return null;
  return (
    <ProfileSection style={styles.box}>
      <Announcement variant="p2" align="center" color={palette.red100}>
        {explain(profile.error, t('errorLoad'))}
      </Announcement>
      <Button size="sm" variant="tertiary" title={t('retry')} onPress={() => void profile.refetch()} />
    </ProfileSection>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 112, alignItems: 'center', justifyContent: 'center', gap: spacing.s2 },
});
