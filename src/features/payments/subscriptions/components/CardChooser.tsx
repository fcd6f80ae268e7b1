import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericModal } from '#/design/components/GenericModal';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke } from '#/design/tokens';
import { getCardName, getDefaultPaymentMethod } from '../../cards/paymentMethods';
import type { PaymentMethod } from '../../cards/records';

interface CardChooserProps {
  visible: boolean;
  cards: PaymentMethod[];
  selectedCardId: string | null;
  onSelect: (cardId: string) => void;
  errorMessage: string;
  /** The payment is on its way: nothing can be changed or closed. */
  isBusy: boolean;
  onProceed: () => void;
  onClose: () => void;
}

/** Asks with which card to pay. Without cards, an invoice follows. */
export function CardChooser({
  cards,
  selectedCardId,
  onSelect,
  errorMessage,
  onProceed,
  ...dialog
}: CardChooserProps) {
  const t = useTranslation('Feed.subscription');
  const { colors } = useTheme().theme;
  const note = () => {
    if (cards.length === 0) return t('noPaymentMethodAdded');
    return getDefaultPaymentMethod(cards) ? t('defaultCardNote') : t('chooseCardNote');
  };

  return (
    <GenericModal
      {...dialog}
      testID="payment-method-modal"
      title={t('paymentMethod')}
      message={note()}
      confirmText={t('proceed')}
      confirmColor={colors.primary}
      onConfirm={onProceed}
      cancelText={t('cancel')}
      containerStyle={styles.dialog}
    >
      {cards.length > 0 && (
        <ScrollView style={styles.list} contentContainerStyle={styles.cards} nestedScrollEnabled>
          {cards.map((card) => (
            <CardRow
              key={card.id}
              card={card}
              isSelected={card.id === selectedCardId}
              isDisabled={dialog.isBusy}
              onSelect={() => onSelect(card.id)}
            />
          ))}
        </ScrollView>
      )}
      {errorMessage !== '' && (
        <Text align="center" color={colors.error} accessibilityLiveRegion="polite" style={styles.error}>
          {errorMessage}
        </Text>
      )}
    </GenericModal>
  );
}

interface CardRowProps {
  card: PaymentMethod;
  isSelected: boolean;
  isDisabled: boolean;
  onSelect: () => void;
}

function CardRow({ card, isSelected, isDisabled, onSelect }: CardRowProps) {
  const t = useTranslation('Feed.subscription');
  const { colors } = useTheme().theme;
  const color = isSelected ? colors.primary : colors.border;
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={getCardName(card)}
      aria-checked={isSelected}
      disabled={isDisabled}
      onPress={onSelect}
      style={[styles.card, { borderColor: color }]}
    >
      <View style={styles.name}>
        <Text variant="pSemiBold">{getCardName(card)}</Text>
        <Text variant="p2" color={colors.textSecondary}>
          {card.isDefault ? t('defaultCard') : t('expiresAt', { date: card.expiresAt })}
        </Text>
      </View>
      <View style={[styles.ring, { borderColor: color }]}>
        {isSelected && <View style={[styles.dot, { backgroundColor: color }]} />}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  dialog: { width: '88%', maxWidth: 380 },
  list: { maxHeight: 240 },
  cards: { gap: spacing.s2, padding: spacing.s4 },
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
  error: { padding: spacing.s4, paddingTop: 0 },
});
