import { StyleSheet, View } from 'react-native';
import { SettingsToggle } from '#/design/components/SettingsToggle';
import { Text } from '#/design/components/Text';
import { StarIcon } from '#/design/icons/StarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';

interface ExclusiveCardProps {
  label: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

/** Whether only subscribers get to see it. */
export function ExclusiveCard({ label, value, onChange }: ExclusiveCardProps) {
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.card, { backgroundColor: colors.raised }]}>
      <StarIcon width={20} height={20} color={colors.primary} fill={colors.primary} />
      <Text variant="pSemiBold" style={styles.label}>
        {label}
      </Text>
      <SettingsToggle
        accessibilityLabel={label}
        value={value}
        activeColor={palette.orange500}
        onValueChange={onChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: 56,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s2,
    borderRadius: radius.r6,
  },
  label: { flex: 1 },
});
