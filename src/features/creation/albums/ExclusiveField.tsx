import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { ExclusiveCard } from '../components/ExclusiveCard';

interface ExclusiveFieldProps {
  type: 'album' | 'track';
  value: boolean;
  onChange: (value: boolean) => void;
}

/** The switch, and what it means for an album or for one of its tracks. */
export function ExclusiveField({ type, value, onChange }: ExclusiveFieldProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newAlbum');
  const { colors } = useTheme().theme;
  const word = t(type === 'album' ? 'exclusiveAccessTypeAlbum' : 'exclusiveAccessTypeTrack');
  const [before, after] = t('exclusiveAccessHint', { type: GAP }).split(GAP);
  return (
    <View style={styles.column}>
      <Text variant="pSemiBold">{t('exclusiveAccessTitle')}</Text>
      <Text variant="p2" color={colors.textSecondary}>
        {before}
        <Text variant="p2SemiBold">{word}</Text>
        {after}
      </Text>
      <ExclusiveCard label={t('exclusive')} value={value} onChange={onChange} />
    </View>
  );
}

const GAP = '\n';

const styles = StyleSheet.create({ column: { gap: spacing.s2 } });
