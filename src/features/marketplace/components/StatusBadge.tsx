import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { getMarketplaceStatusColors } from '../statusColors';

/** The state of an application or a pitch, in the language of the app. */
export function StatusBadge({ status }: { status: string }) {
  const t = useTranslation('BrandProfile');
  const { isDark } = useTheme();
  const { background, color } = getMarketplaceStatusColors(status, isDark);
  return (
    <View style={[styles.badge, { backgroundColor: background }]}>
      <Text variant="link" color={color}>
        {t.withFallback(`statuses.${status}`, status)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { borderRadius: radius.full, paddingHorizontal: spacing.s2_5, paddingVertical: spacing.s0 },
});
