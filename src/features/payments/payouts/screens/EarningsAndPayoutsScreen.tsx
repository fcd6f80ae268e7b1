/*
 * Shows an artist's balance per currency and leads on to payouts, their history and invoices. The
 * screen loads the overview and hands it to Balance, together with the query's refetch. Balance
 * chooses its buttons by the connect status: set up or request a payout, and the dashboard once
 * there is an account. Opening a provider page goes through one submission: fetch the address,
 * open the browser session, then reload the overview, so that what was changed there shows up
 * here.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSubmission } from '#/core/api/useSubmission';
import { formatPaymentAmount } from '#/core/money/amounts';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { Button } from '#/design/components/Button';
import { QueryState } from '#/design/components/QueryState';
import { SettingsSubPageLayout } from '#/design/components/SettingsSubPageLayout';
import { Text } from '#/design/components/Text';
import { ChevronRight } from '#/design/icons/ChevronRight';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, spacing, stroke } from '#/design/tokens';
import { openBrowserSession } from '#/platform/browserSession';
import { usePayoutOverview } from '../queries';
import { PAYOUT_RETURN_URL, type PayoutOverview } from '../records';
import { openPayoutUrl } from '../service';

/** What an artist has earned, and the way to get it. */
export function EarningsAndPayoutsScreen() {
  const t = useTranslation('SettingsEarningsAndPayouts');
  const { colors } = useTheme().theme;
  const router = useRouter();
  const overview = usePayoutOverview();

  // The test is on data and not on the loading state, so figures that are already there stay in
  // view during a reload. Without data, QueryState takes their place and the set-up button is
  // shown disabled, as it isn't known yet which action applies.
  return (
    <SettingsSubPageLayout transparentContent title={t('title')}>
      <View style={styles.cards}>
        <View style={[styles.balance, { backgroundColor: colors.raised }]}>
          <Text color={colors.textSecondary} role="heading">
            {t('availableBalance')}
          </Text>
          {overview.data ? (
            <Balance overview={overview.data} onReturn={overview.refetch} />
          ) : (
            <>
              <QueryState query={overview} errorText={t('loadError')} retryText={t('retry')} />
              <Button disabled title={t('setUpPayouts')} />
            </>
          )}
        </View>
        <View style={[styles.menu, { backgroundColor: colors.raised }]}>
          <MenuRow label={t('payoutHistory')} onPress={() => router.push(ROUTES.SETTINGS_PAYOUT_HISTORY)} />
          <View style={[styles.divider, { backgroundColor: colors.divider }]} />
          <MenuRow label={t('invoices')} onPress={() => router.push(ROUTES.SETTINGS_INVOICES)} />
        </View>
      </View>
    </SettingsSubPageLayout>
  );
}

interface BalanceProps {
  overview: PayoutOverview;
  /** Called when the provider's page has closed, however it did. */
  onReturn: () => Promise<unknown>;
}

/**
 * Taken from openPayoutUrl, so the pages that can be opened here are the ones the service accepts.
 */
type ProviderPage = Parameters<typeof openPayoutUrl>[0];

function Balance({ overview, onReturn }: BalanceProps) {
  const t = useTranslation('SettingsEarningsAndPayouts');
  const { colors } = useTheme().theme;
  const router = useRouter();
  const { submit, isSubmitting, errorMessage, isWanted } = useSubmission();
  // Both provider buttons share one submission. This remembers which of them started it, and it
  // isn't cleared afterwards, so it means something only together with isSubmitting.
  const [opened, setOpened] = useState<ProviderPage | null>(null);
  const { connected, payoutsEnabled } = overview.myConnectStatus;
  const entries = overview.myPayoutBalance;
  // An empty balance still shows a line: zero, in the currency that the translations name. The
  // currency is also the key of each line, which relies on there being one entry a currency.
  const shown = entries.length > 0 ? entries : [{ currency: t('currency'), availableInCents: 0 }];

  // The page is noted before the submission starts, so that the right button shows the spinner. An
  // error thrown on the way skips the remaining steps.
  const openPage = (page: ProviderPage) => {
    setOpened(page);
    void submit(async () => {
      const url = await openPayoutUrl(page);
      // Asked after the wait for the address: if the answer is no longer wanted, no browser opens
      // and nothing is reloaded.
      if (!isWanted()) return;
      await openBrowserSession(url, PAYOUT_RETURN_URL);
      // The session's result isn't looked at, since a page that was merely closed may have changed
      // the account too. Waiting for the reload keeps it part of the submission.
      await onReturn();
    });
  };
  // While a page is being opened, its own button loads and the other one is disabled. With the
  // dashboard on its way, the set-up button gets loading false and disabled true.
  const buttonFor = (page: ProviderPage) => ({
    loading: isSubmitting && opened === page,
    disabled: isSubmitting && opened !== page,
  });

  // The first button takes its state from the onboarding page even when it leads to the request
  // screen, so it is also locked while the dashboard opens. The commission goes from hundredths of
  // a percent to percent: 1250 becomes 12.50%. Of errorMessage only its presence counts; the text
  // shown is linkError.
  return (
    <>
      <View>
        {shown.map(({ currency, availableInCents }) => (
          <Text key={currency} variant="h2">
            {formatPaymentAmount(availableInCents, currency)}
          </Text>
        ))}
      </View>
      <Button
        title={t(payoutsEnabled ? 'requestPayout' : 'setUpPayouts')}
        {...buttonFor('startConnectOnboarding')}
        onPress={() =>
          payoutsEnabled ? router.push(ROUTES.SETTINGS_REQUEST_PAYOUT) : openPage('startConnectOnboarding')
        }
      />
      <Text variant="p2" color={colors.textSecondary}>
        {`${t('connectStatus')}: ${t(payoutsEnabled ? 'connected' : 'setupRequired')} · `}
        {`${t('commission')}: ${(overview.myCommissionBps / 100).toFixed(2)}%`}
      </Text>
      {connected && (
        <Button
          title={t('stripeDashboard')}
          variant="secondary"
          {...buttonFor('openConnectDashboard')}
          onPress={() => openPage('openConnectDashboard')}
        />
      )}
      {errorMessage !== '' && (
        <Announcement variant="p2" color={colors.error}>
          {t('linkError')}
        </Announcement>
      )}
    </>
  );
}

/**
 * The label is both the visible text and the accessible name, and it takes up the free width,
 * which pushes the chevron to the far edge.
 */
function MenuRow({ label, onPress }: { label: string; onPress: () => void }) {
  const { colors } = useTheme().theme;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && { opacity: PRESSED_OPACITY }]}
    >
      <Text style={styles.label}>{label}</Text>
      <ChevronRight width={20} height={20} color={colors.textTertiary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cards: { gap: spacing.s4 },
  balance: { gap: spacing.s4, padding: spacing.s4, borderRadius: radius.r6 },
  menu: { borderRadius: radius.r6 },
  divider: { height: stroke.s2, marginHorizontal: spacing.s4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, padding: spacing.s4 },
  label: { flex: 1 },
});
