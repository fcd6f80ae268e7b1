/*
 * Presents the cards to pay with in a dialog, and reports the choice and the decision to its
 * owner. It keeps no state: the selection, visibility, error and busy flag come in as props, and
 * taps go out through the callbacks. Proceeding isn't tied to a selection here, since paying
 * without a card is possible too.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericModal } from '#/design/components/GenericModal';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { CardRadio } from '../../cards/components/CardRadio';
import { getDefaultPaymentMethod } from '../../cards/paymentMethods';
import type { PaymentMethod } from '../../cards/records';

interface CardChooserProps {
  visible: boolean;
  cards: PaymentMethod[];
  /**
   * Null, or an id that isn't among the cards, leaves every radio unselected.
   */
  selectedCardId: string | null;
  onSelect: (cardId: string) => void;
  errorMessage: string;
  /** The payment is on its way: nothing can be changed or closed. */
  isBusy: boolean;
  onProceed: () => void;
  onClose: () => void;
}

/** Asks with which card to pay. Without cards, an invoice follows. */
export function CardChooser({ cards, selectedCardId, onSelect, onProceed, ...dialog }: CardChooserProps) {
  const t = useTranslation('Feed.subscription');
  const { colors } = useTheme().theme;
  // The empty list is handled first. Otherwise the note depends on whether there is a default
  // card, not on which one is selected.
  const note = () => {
    if (cards.length === 0) return t('noPaymentMethodAdded');
    return getDefaultPaymentMethod(cards) ? t('defaultCardNote') : t('chooseCardNote');
  };

  // The props that weren't picked out above (visible, errorMessage, isBusy and onClose) go to the
  // modal as they are, and a newly added prop would do so too. They are spread first, so the
  // title, texts and onConfirm set here win. The list has a limited height and scrolls within the
  // dialog.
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
            <CardRadio
              key={card.id}
              card={card}
              isSelected={card.id === selectedCardId}
              isDisabled={dialog.isBusy}
              onSelect={() => onSelect(card.id)}
            />
          ))}
        </ScrollView>
      )}
    </GenericModal>
  );
}

const styles = StyleSheet.create({
  dialog: { width: '88%', maxWidth: 380 },
  list: { maxHeight: 240 },
  cards: { gap: spacing.s2, padding: spacing.s4 },
});
