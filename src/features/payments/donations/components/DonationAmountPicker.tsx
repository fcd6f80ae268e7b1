import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AmountField } from '#/design/components/AmountField';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, spacing } from '#/design/tokens';
import { chosen } from '#/platform/readAloud';

/** In whole kroner. */
const DONATION_OPTIONS = [50, 100, 200];

interface DonationAmountPickerProps {
  selectedAmount: number | null;
  otherAmount: string;
  isLocked: boolean;
  onSelectAmount: (amount: number) => void;
  onOtherAmountChange: (text: string) => void;
}

export function DonationAmountPicker({
  selectedAmount,
  otherAmount,
  isLocked,
  onSelectAmount,
  onOtherAmountChange,
}: DonationAmountPickerProps) {
  const t = useTranslation('Donation');
  const { colors } = useTheme().theme;
  return (
    <View style={styles.column}>
      <View style={styles.options}>
        {DONATION_OPTIONS.map((amount) => {
          const isSelected = amount === selectedAmount;
          return (
            <Pressable
              key={amount}
              accessibilityRole="button"
              {...chosen(isSelected)}
              disabled={isLocked}
              onPress={() => onSelectAmount(amount)}
              style={({ pressed }) => [
                styles.option,
                { backgroundColor: isSelected ? colors.textPrimary : colors.surfaceDisabled },
                pressed && { opacity: PRESSED_OPACITY },
              ]}
            >
              <Text
                variant="pSemiBold"
                maxFontSizeMultiplier={1.3}
                color={isSelected ? colors.background : colors.textPrimary}
              >
                {amount}
                {t('currency')}
              </Text>
            </Pressable>
          );
        })}
      </View>
      <AmountField
        placeholder={t('otherAmountPlaceholder')}
        unit={t('currency')}
        value={otherAmount}
        editable={!isLocked}
        onChangeText={onOtherAmountChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: spacing.s4 },
  options: { flexDirection: 'row', gap: spacing.s2 },
  option: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
