/*
 * Shows the chosen payout method with the person's details, and ends the payout steps. The choice
 * comes from the route parameters, and the card itself is looked up among the loaded payment
 * methods. Removing and continuing share one submission. Removing leads back to the choice of
 * method, while continuing either finishes the artist's onboarding or, when mode is set, returns
 * to the payment methods in the settings.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSubmissionWithNotice } from '#/core/api/useSubmission';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Loader } from '#/design/components/Loader';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { SetupStep } from '#/features/accounts/onboarding/SetupStep';
import { PayoutMethodActionSheet } from '../../cards/components/PayoutMethodActionSheet';
import { PayoutMethodCard } from '../../cards/components/PayoutMethodCard';
import { formatMaskedCard, getDefaultPaymentMethod } from '../../cards/paymentMethods';
import { usePaymentMethods, useRemovePaymentMethodMutation } from '../../cards/queries';
import { usePayoutMethodParams } from './payoutMethod';
import { useFinishPayoutSetup } from './useFinishPayoutSetup';

/** The method that was chosen, with a way back, and the end of the payout steps. */
export function PayoutMethodDetails() {
  const t = useTranslation('PayoutsSetup');
  const { colors } = useTheme().theme;
  const router = useRouter();
  // What is left in person is the name, email, country, address and mode. Going back with it keeps
  // those and drops the method that was chosen.
  const { method, paymentMethodId, ...person } = usePayoutMethodParams();
  const isBank = method === 'bank';
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // The empty default lets the lookup below run before the cards have arrived; isPending tells
  // that state apart from having no cards.
  const { data: cards = [], isPending } = usePaymentMethods();
  const { mutateAsync: removeCard } = useRemovePaymentMethodMutation();
  const finishSetup = useFinishPayoutSetup();
  const { submit, isSubmitting, isWanted } = useSubmissionWithNotice();
  // The card from the parameters comes first, then the default one, then the first in the list.
  // With cards A and B, B as default and an id that matches neither, B is shown. An empty list
  // gives undefined, which the card's fields below allow for.
  const card = isBank
    ? undefined
    : (cards.find(({ id }) => id === paymentMethodId) ?? getDefaultPaymentMethod(cards) ?? cards[0]);

  // The removal is awaited before leaving, so a failure keeps the artist on this screen. For a
  // bank account, or a card that was only a fallback, nothing is deleted and this merely goes back
  // to the choice.
  const remove = () =>
    submit(async () => {
      // Others that the artist pays with aren't this step's to remove.
      if (!isBank && paymentMethodId) await removeCard(paymentMethodId);
      if (isWanted()) router.dismissTo({ pathname: ROUTES.ARTIST_PAYOUT_ACCOUNT_SETUP, params: person });
    });

  // Without mode this is the onboarding, which finishSetup concludes by activating the profile and
  // moving on.
  const finish = async () => {
    if (!person.mode) await finishSetup();
    else {
      // The flag is the text 'true' and not a boolean, because route parameters travel as strings.
      router.dismissTo({ pathname: ROUTES.SETTINGS_PAYMENT_METHODS, params: { requestPayout: 'true' } });
    }
  };

  // Only a card has to wait for the list; a bank account is drawn at once from the parameters. The
  // holder's name and email on the card take precedence, and what was typed earlier fills in where
  // they are empty.
  return (
    <View style={styles.screen}>
      <SetupStep
        title={t('title')}
        onBack={() => navigateBackOrReplace(router, ROUTES.ARTIST_PAYOUT_ACCOUNT_SETUP)}
        heading={t('accountHeading')}
        description={t('accountDescription')}
      >
        <View style={styles.section}>
          <Text variant="pSemiBold" role="heading">
            {t('defaultPayoutMethod')}
          </Text>
          {isPending && !isBank ? (
            <View style={styles.waiting}>
              <Loader />
            </View>
          ) : (
            <PayoutMethodCard
              isBank={isBank}
              accountNumber={isBank ? t('bankAccount') : card && formatMaskedCard(card.last4)}
              brand={card?.brand}
              fullName={card?.holderName || person.fullName}
              subline={isBank ? person.email : card && `${t('labels.expires')} ${card.expiresAt}`}
              email={card?.email || person.email}
              address={person.address}
              country={person.country}
              onOpenActions={() => setIsMenuOpen(true)}
            />
          )}
          <Text variant="p2" color={colors.textSecondary}>
            {t('connectLater')}
          </Text>
        </View>
        <Button size="lg" title={t('continue')} loading={isSubmitting} onPress={() => void submit(finish)} />
      </SetupStep>
      <PayoutMethodActionSheet
        isOpen={isMenuOpen}
        onClose={() => setIsMenuOpen(false)}
        onRemove={() => void remove()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  section: { gap: spacing.s3 },
  waiting: { minHeight: 180, justifyContent: 'center' },
});
