/*
 * Lets an artist choose between a card and a bank account, as the step between the personal
 * details and the overview of the chosen method. What earlier steps gathered arrives as route
 * parameters and is passed on with the choice added. A bank account goes straight on, while a card
 * is first added through useAddCard, whose callback then moves to the next screen.
 */
import { useRouter } from 'expo-router';
import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { BankIcon } from '#/design/icons/BankIcon';
import { ChevronRight } from '#/design/icons/ChevronRight';
import { CreditCardLineIcon } from '#/design/icons/CreditCardLineIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke } from '#/design/tokens';
import { SetupStep } from '#/features/accounts/onboarding/SetupStep';
import { useAddCard } from '../../cards/useAddCard';
import { type PayoutMethodParams, usePayoutMethodParams } from './payoutMethod';

/** Card or bank account. */
export function PayoutAccountSetup() {
  const t = useTranslation('PayoutsSetup');
  const { colors } = useTheme().theme;
  const router = useRouter();
  const params = usePayoutMethodParams();

  // The choice is spread last, so it wins over a method that was already among the parameters.
  // Everything else, such as the name and mode, travels along unchanged.
  const showDetails = (chosen: PayoutMethodParams) =>
    router.push({ pathname: ROUTES.ARTIST_PAYOUT_METHOD_DETAILS, params: { ...params, ...chosen } });

  // The callback may come without a card. The id is then left out instead of being passed as
  // undefined, and the details screen falls back to the default card or the first one.
  const adding = useAddCard(({ card }) =>
    showDetails({ method: 'card', ...(card && { paymentMethodId: card.id }) }),
  );

  // Only the presence of mode counts: with it, the way back is tied to the payment methods in the
  // settings, and without it to the previous set-up step. Both rows are locked while a card is
  // being added, so that a tap on the bank account can't start a second navigation in the
  // meantime.
  return (
    <SetupStep
      title={t('title')}
      onBack={() =>
        navigateBackOrReplace(
          router,
          params.mode ? ROUTES.SETTINGS_PAYMENT_METHODS : ROUTES.ARTIST_PAYOUTS_SETUP,
        )
      }
      heading={t('accountHeading')}
      description={t('accountDescription')}
    >
      <View style={[styles.card, { backgroundColor: colors.raised, borderColor: colors.outline }]}>
        <MethodRow
          label={t('creditOrDebit')}
          icon={<CreditCardLineIcon width={18} height={18} color={colors.textPrimary} />}
          isBusy={adding.isSubmitting}
          isLocked={adding.isSubmitting}
          onPress={adding.addCard}
        />
        <MethodRow
          label={t('bankAccount')}
          icon={<BankIcon width={18} height={18} color={colors.textPrimary} />}
          isLocked={adding.isSubmitting}
          onPress={() => showDetails({ method: 'bank' })}
        />
      </View>
    </SetupStep>
  );
}

interface MethodRowProps {
  label: string;
  icon: ReactNode;
  /**
   * Marks the row whose own action is running; it shows a spinner in place of the chevron.
   */
  isBusy?: boolean;
  /**
   * Blocks presses. A row can be locked because of another row's action, so this is separate from
   * isBusy.
   */
  isLocked: boolean;
  onPress: () => void;
}

function MethodRow({ label, icon, isBusy = false, isLocked, onPress }: MethodRowProps) {
  const { colors } = useTheme().theme;
  // Only a row that is locked without being busy fades. While a card is added, the card row keeps
  // its full strength beside the spinner and the bank row drops to the faded style.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-busy={isBusy}
      disabled={isLocked}
      onPress={onPress}
      style={({ pressed }) => [styles.row, (pressed || (isLocked && !isBusy)) && styles.faded]}
    >
      <View style={[styles.icon, { backgroundColor: colors.control }]}>{icon}</View>
      <Text variant="pSemiBold" style={styles.label}>
        {label}
      </Text>
      {isBusy ? (
        <ActivityIndicator size="small" color={colors.primary} />
      ) : (
        <ChevronRight width={20} height={20} color={colors.textTertiary} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { gap: spacing.s4, padding: spacing.s4, borderRadius: radius.r6, borderWidth: stroke.s2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, minHeight: 40 },
  faded: { opacity: 0.6 },
  icon: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: radius.full },
  label: { flex: 1 },
});
