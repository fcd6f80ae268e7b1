import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useTheme } from '../theme/ThemeProvider';
import { radius, spacing } from '../tokens';
import { Announcement } from './Announcement';

/** At the head of a form that is opened while what it sent last is still on its way: it would look dead. */
export function SentBefore({ when }: { when: boolean }) {
  const t = useTranslation('Common');
  const { colors } = useTheme().theme;
  if (!when) return null;
  return (
    <View style={[styles.notice, { backgroundColor: colors.backgroundTertiary }]}>
      <Announcement variant="p2" align="center">
        {t('sentBefore')}
      </Announcement>
    </View>
  );
}

const styles = StyleSheet.create({ notice: { padding: spacing.s4, borderRadius: radius.r6 } });
