import { useLocalSearchParams, useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSubmissionWithNotice } from '#/core/api/useSubmission';
import { FROM_SETTINGS, getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericModal } from '#/design/components/GenericModal';
import { QueryState } from '#/design/components/QueryState';
import { SettingsSubPageLayout } from '#/design/components/SettingsSubPageLayout';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import type { AddedCard } from '../addedCards';
import { AddPaymentMethodRow } from '../components/AddPaymentMethodRow';
import { PaymentActionsSheet } from '../components/PaymentActionsSheet';
import { PaymentMethodCard } from '../components/PaymentMethodCard';
import { PaymentSuccessModal } from '../components/PaymentSuccessModal';
import { getDefaultPaymentMethod, getOtherPaymentMethods } from '../paymentMethods';
import {
  usePaymentMethods,
  useRemovePaymentMethodMutation,
  useSetDefaultPaymentMethodMutation,
} from '../queries';
import type { PaymentAction, PaymentMethod } from '../records';
import { useAddCard } from '../useAddCard';

/** The saved cards. With the parameter `requestPayout`, a press on one leads to a payout to it. */
export function PaymentMethodsScreen() {
  const t = useTranslation('SettingsPaymentMethods');
  const payoutTitle = useTranslation('SettingsEarningsAndPayouts')('requestPayout');
  const { colors } = useTheme().theme;
  const router = useRouter();
  const isPayoutRequest = Boolean(getRouteParam(useLocalSearchParams().requestPayout));
  const saved = usePaymentMethods();
  const cards = saved.data;
  const actions = useCardActions();
  const result = useSetupResult();
  const adding = useAddCard(result.show);

  const requestPayout = ({ id }: PaymentMethod) =>
    router.push({ pathname: ROUTES.SETTINGS_REQUEST_PAYOUT, params: { paymentMethodId: id } });

  const list = (title: string, shown: PaymentMethod[]) =>
    shown.length > 0 && (
      <Section title={title}>
        {shown.map((card) => (
          <PaymentMethodCard
            key={card.id}
            paymentMethod={card}
            onMenuPress={actions.openMenu}
            onPress={isPayoutRequest ? requestPayout : undefined}
          />
        ))}
      </Section>
    );

  const content = () => {
    // Some servers know no cards of somebody who has added none: a first one can be added all the same.
    if (!cards && saved.errorUpdateCount === 0) {
      return <QueryState query={saved} errorText={t('loadError')} />;
    }
    const defaultCard = cards && getDefaultPaymentMethod(cards);
    return (
      <>
        {!cards && <QueryState query={saved} errorText={t('loadError')} />}
        {list(
          t(isPayoutRequest ? 'sections.defaultPayout' : 'sections.default'),
          defaultCard ? [defaultCard] : [],
        )}
        {list(
          t(isPayoutRequest ? 'sections.otherPayout' : 'sections.other'),
          getOtherPaymentMethods(cards ?? []),
        )}
        {isPayoutRequest ? (
          <AddPaymentMethodRow
            label={t('add.payoutMethod')}
            onPress={() =>
              router.push({ pathname: ROUTES.ARTIST_PAYOUT_ACCOUNT_SETUP, params: FROM_SETTINGS })
            }
          />
        ) : (
          <Section title={t('sections.addNew')}>
            <AddPaymentMethodRow
              label={t('add.card')}
              isBusy={adding.isSubmitting}
              onPress={adding.addCard}
            />
          </Section>
        )}
      </>
    );
  };

  const { action } = actions;

  return (
    <View style={styles.screen}>
      <SettingsSubPageLayout transparentContent title={isPayoutRequest ? payoutTitle : t('title')}>
        <View style={styles.sections}>{content()}</View>
      </SettingsSubPageLayout>
      <PaymentActionsSheet
        isOpen={actions.isMenuOpen}
        onClose={actions.closeMenu}
        paymentMethod={actions.selectedCard}
        onActionPress={actions.choose}
      />
      <GenericModal
        visible={actions.isAsking}
        variant={action === 'setDefault' ? 'default' : 'destructive'}
        title={t(`modals.${action}.title`)}
        message={t(`modals.${action}.message`)}
        confirmText={t(`modals.${action}.confirm`)}
        cancelText={t('actions.back')}
        cancelColor={action === 'setDefault' ? colors.primary : undefined}
        isBusy={actions.isSubmitting}
        onConfirm={actions.confirm}
        onClose={actions.dismiss}
      />
      <PaymentSuccessModal visible={result.isShown} paymentMethod={result.card} onClose={result.dismiss} />
    </View>
  );
}

function Section({ title, children }: { title: string; children: React.ReactNode }) {
  return (
    <View style={styles.section}>
      <Text variant="pSemiBold" role="heading">
        {title}
      </Text>
      {children}
    </View>
  );
}

/** A card's menu, and the question that stands before whatever is chosen there. */
function useCardActions() {
  const t = useTranslation('Feed.subscription.errors');
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [selectedCard, selectCard] = useState<PaymentMethod>();
  // It stays while the dialog fades out.
  const [action, setAction] = useState<PaymentAction>('setDefault');
  const [isAsking, setIsAsking] = useState(false);
  const { mutateAsync: setDefault } = useSetDefaultPaymentMethodMutation();
  const { mutateAsync: remove } = useRemovePaymentMethodMutation();
  const { submit, isSubmitting } = useSubmissionWithNotice();

  const run = async () => {
    if (!selectedCard) return;
    try {
      if (action !== 'setDefault') await remove(selectedCard.id);
      else if (!(await setDefault(selectedCard.id))) throw new Error(t('cardNotSelected'));
    } finally {
      setIsAsking(false);
    }
  };

  return {
    isSubmitting,
    isMenuOpen,
    closeMenu: () => setIsMenuOpen(false),
    selectedCard,
    openMenu: (card: PaymentMethod) => {
      selectCard(card);
      setIsMenuOpen(true);
    },
    action,
    isAsking,
    choose: (chosen: PaymentAction) => {
      setAction(chosen);
      setIsAsking(true);
    },
    dismiss: () => setIsAsking(false),
    confirm: () => submit(run),
  };
}

/** The card that was just added. */
function useSetupResult() {
  // The card stays while the dialog fades out.
  const [{ isShown, card }, setResult] = useState<AddedCard & { isShown: boolean }>({ isShown: false });

  return {
    isShown,
    card,
    show: (added: AddedCard) => setResult({ isShown: true, card: added.card }),
    dismiss: () => setResult({ isShown: false, card }),
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  sections: { gap: spacing.s6 },
  section: { gap: spacing.s3 },
});
