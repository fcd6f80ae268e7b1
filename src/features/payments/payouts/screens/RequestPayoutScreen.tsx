/*
 * Lets an artist request a payout, provided that the overview is loaded and payouts are enabled.
 * It uses the same cached overview as the earnings screen and gives its balances to PayoutForm.
 * When the form reports that the request was sent, a dialog confirms it and leads to the payout
 * history.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericModal } from '#/design/components/GenericModal';
import { QueryState } from '#/design/components/QueryState';
import { SettingsSubPageLayout } from '#/design/components/SettingsSubPageLayout';
import { Text } from '#/design/components/Text';
import { palette, spacing } from '#/design/tokens';
import { PayoutForm } from '../components/PayoutForm';
import { usePayoutOverview } from '../queries';

/** Where an artist asks for what they have earned. */
export function RequestPayoutScreen() {
  const t = useTranslation('SettingsRequestPayout');
  const router = useRouter();
  const overview = usePayoutOverview();
  const [isSent, setIsSent] = useState(false);

  // The order matters: the connect status can be read only once there is data, and the form is
  // reached only when both checks have passed.
  const content = () => {
    if (!overview.data) {
      return (
        <QueryState
          query={overview}
          errorText={t('requestError')}
          retryText={t('retry')}
          loadingText={t('loading')}
        />
      );
    }
    // Checked here as well as on the earnings screen, so the form also gives way to the notice
    // when a reload says that payouts are no longer enabled.
    if (!overview.data.myConnectStatus.payoutsEnabled) {
      return (
        <Text align="center" style={styles.notice}>
          {t('setupRequired')}
        </Text>
      );
    }
    return <PayoutForm balance={overview.data.myPayoutBalance} onSent={() => setIsSent(true)} />;
  };

  return (
    <View style={styles.screen}>
      <SettingsSubPageLayout transparentContent title={t('title')}>
        {content()}
      </SettingsSubPageLayout>
      <GenericModal
        visible={isSent}
        title={t('successTitle')}
        message={t('successMessage')}
        confirmText={t('ok')}
        confirmColor={palette.orange500}
        onConfirm={() => {
          setIsSent(false);
          // Replacing takes this screen out of the history, so going back doesn't return to a form
          // that was already sent. Closing the dialog by onClose stays here instead.
          router.replace(ROUTES.SETTINGS_PAYOUT_HISTORY);
        }}
        onClose={() => setIsSent(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, notice: { paddingVertical: spacing.s8 } });
