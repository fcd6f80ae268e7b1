import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '#/design/components/Text';
import { ChevronRight } from '#/design/icons/ChevronRight';
import { CreditCardLineIcon } from '#/design/icons/CreditCardLineIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, spacing, stroke } from '#/design/tokens';

interface AddPaymentMethodRowProps {
  label: string;
  isBusy?: boolean;
  onPress: () => void;
}

/** Leads to where a card or an account is added. */
export function AddPaymentMethodRow({ label, isBusy = false, onPress }: AddPaymentMethodRowProps) {
  const { colors } = useTheme().theme;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        { backgroundColor: colors.raised, borderColor: colors.outline },
        pressed && { opacity: PRESSED_OPACITY },
      ]}
    >
      <View style={[styles.badge, { backgroundColor: colors.control }]}>
        <CreditCardLineIcon width={20} height={20} color={colors.textPrimary} />
      </View>
      <Text style={styles.label}>{label}</Text>
      {isBusy ? (
        <ActivityIndicator size="small" color={colors.textSecondary} />
      ) : (
        <ChevronRight width={20} height={20} color={colors.textSecondary} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.r6,
    borderWidth: stroke.s2,
  },
  badge: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  label: { flex: 1 },
});
