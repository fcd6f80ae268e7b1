import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { QueryState } from '#/design/components/QueryState';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { useTheme } from '#/design/theme/ThemeProvider';
import type { useProfile } from '#/features/profiles/queries';

interface PayeePendingProps {
  title: string;
  profile: ReturnType<typeof useProfile>;
  onBack: () => void;
}

/** In place of a screen that pays an artist, until it can say whom: a link may hold no more than the id. */
export function PayeePending({ title, profile, onBack }: PayeePendingProps) {
  const t = useTranslation('');
  const { background } = useTheme().theme.colors;
  return (
    <View style={[styles.screen, { backgroundColor: background }]}>
      <ScreenHeader title={title} onBack={onBack} />
      <QueryState query={profile} errorText={t('Profile.errorLoad')} emptyText={t('Common.itemGone')} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
