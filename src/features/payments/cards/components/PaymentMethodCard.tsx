import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, spacing, stroke } from '#/design/tokens';
import { formatMaskedCard, getCardName } from '../paymentMethods';
import type { PaymentMethod } from '../records';
import { CardMenuButton } from './CardMenuButton';
import { PaymentBrandMark } from './PaymentBrandMark';

interface PaymentMethodCardProps {
  paymentMethod: PaymentMethod;
  onMenuPress: (card: PaymentMethod) => void;
  /** Makes the whole card a button. */
  onPress?: (card: PaymentMethod) => void;
}

/** A saved card, drawn as one. */
export function PaymentMethodCard({ paymentMethod, onMenuPress, onPress }: PaymentMethodCardProps) {
  const t = useTranslation('SettingsPaymentMethods');
  const { colors } = useTheme().theme;
  const { last4, brand, holderName, expiresAt } = paymentMethod;
  const name = getCardName(paymentMethod);

  return (
    <View>
      <Pressable
        accessibilityRole={onPress ? 'button' : undefined}
        accessibilityLabel={onPress && name}
        disabled={!onPress}
        onPress={() => onPress?.(paymentMethod)}
        style={({ pressed }) => [
          styles.card,
          { backgroundColor: colors.raised, borderColor: colors.outline },
          pressed && { opacity: PRESSED_OPACITY },
        ]}
      >
        <Text
          variant="pSemiBold"
          // It has one line, beside the menu's button.
          maxFontSizeMultiplier={1.5}
          accessibilityLabel={name}
          style={styles.number}
        >
          {formatMaskedCard(last4)}
        </Text>
        <PaymentBrandMark brand={brand} />
        {holderName !== '' && <Text>{holderName}</Text>}
        <Text variant="p2" color={colors.textSecondary}>
          {t('labels.expires')} {expiresAt}
        </Text>
      </Pressable>
      {/* Beside the card, not in it: one button in another can't be reached by a screen reader. */}
      <View style={styles.menu}>
        <CardMenuButton
          label={t('accessibility.menu', { card: name })}
          onPress={() => onMenuPress(paymentMethod)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'flex-start',
    gap: spacing.s1,
    padding: spacing.s4,
    borderRadius: radius.r6,
    borderWidth: stroke.s2,
  },
  number: { marginBottom: spacing.s2, marginRight: spacing.s8 },
  menu: { position: 'absolute', top: spacing.s3, right: spacing.s3 },
});
