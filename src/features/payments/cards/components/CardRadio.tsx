import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke } from '#/design/tokens';
import { nameAndRest } from '#/platform/readAloud';
import { getCardName } from '../paymentMethods';
import type { PaymentMethod } from '../records';

interface CardRadioProps {
  card: PaymentMethod;
  isSelected: boolean;
  isDisabled: boolean;
  onSelect: () => void;
}

/** One of the saved cards, to choose from. */
export function CardRadio({ card, isSelected, isDisabled, onSelect }: CardRadioProps) {
  const t = useTranslation('Feed.subscription');
  const { colors } = useTheme().theme;
  const note = card.isDefault ? t('defaultCard') : t('expiresAt', { date: card.expiresAt });
  const color = isSelected ? colors.primary : colors.border;
  return (
    <Pressable
      accessibilityRole="radio"
      {...nameAndRest(getCardName(card), note)}
      aria-checked={isSelected}
      disabled={isDisabled}
      onPress={onSelect}
      style={[styles.card, { borderColor: color }]}
    >
      <View style={styles.name}>
        <Text variant="pSemiBold">{getCardName(card)}</Text>
        <Text variant="p2" color={colors.textSecondary}>
          {note}
        </Text>
      </View>
      <View style={[styles.ring, { borderColor: color }]}>
        {isSelected && <View style={[styles.dot, { backgroundColor: color }]} />}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.r5,
    borderWidth: stroke.s3,
  },
  name: { flex: 1 },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    borderWidth: stroke.s4,
  },
  dot: { width: 10, height: 10, borderRadius: radius.full },
});
