import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, spacing, stroke } from '#/design/tokens';
import type { PaymentTransaction } from '../transactions';

interface PaymentTransactionRowProps {
  transaction: PaymentTransaction;
  /** In its card. */
  isLast: boolean;
  onPress: (transaction: PaymentTransaction) => void;
}

export function PaymentTransactionRow({ transaction, isLast, onPress }: PaymentTransactionRowProps) {
  const { colors } = useTheme().theme;
  const { title, accountName, date, amount } = transaction;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress(transaction)}
      style={({ pressed }) => [
        styles.row,
        !isLast && [styles.divided, { borderColor: colors.divider }],
        pressed && { opacity: PRESSED_OPACITY },
      ]}
    >
      <View style={styles.texts}>
        <Text variant="pSemiBold">{title}</Text>
        <Text variant="p2" color={colors.textSecondary}>
          {accountName}
        </Text>
        <Text variant="p2" color={colors.textSecondary}>
          {date}
        </Text>
      </View>
      <Text variant="pSemiBold">{amount}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, padding: spacing.s4 },
  divided: { borderBottomWidth: stroke.s2 },
  texts: { flex: 1 },
});
