import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import type { useProfile } from '#/features/profiles/queries';
import { Pending } from './Pending';

interface PayeePendingProps {
  title: string;
  profile: ReturnType<typeof useProfile>;
  onBack: () => void;
}

/** In place of a screen that pays an artist, until it can say whom: a link may hold no more than the id. */
export function PayeePending({ title, profile, onBack }: PayeePendingProps) {
  const t = useTranslation('');
  const { background, textSecondary } = useTheme().theme.colors;
  return (
    <View style={[styles.screen, { backgroundColor: background }]}>
      <ScreenHeader title={title} onBack={onBack} />
      {profile.data === null ? (
        <Text align="center" color={textSecondary} style={styles.gone}>
          {t('Common.itemGone')}
        </Text>
      ) : (
        <Pending query={profile} errorText={t('Profile.errorLoad')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, gone: { padding: spacing.s8 } });
