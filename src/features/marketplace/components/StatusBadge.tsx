/*
 * Draws a status as a coloured pill. The raw status goes two ways, through useStatusName to a
 * label and through getMarketplaceStatusColors to colours, so the language never affects the
 * colour.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { getMarketplaceStatusColors } from '../statusColors';

/** What a state is called in the language of the app. */
export function useStatusName() {
  const t = useTranslation('BrandProfile');
  // The status is its own fallback, so one without an entry under statuses can still be shown as
  // the raw word.
  return (status: string) => t.withFallback(`statuses.${status}`, status);
}

/** The state of an application or a pitch. */
export function StatusBadge({ status }: { status: string }) {
  const nameOf = useStatusName();
  const { isDark } = useTheme();
  const { background, color } = getMarketplaceStatusColors(status, isDark);
  return (
    <View style={[styles.badge, { backgroundColor: background }]}>
      <Text variant="link" color={color}>
        {nameOf(status)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { borderRadius: radius.full, paddingHorizontal: spacing.s2_5, paddingVertical: spacing.s0 },
});
