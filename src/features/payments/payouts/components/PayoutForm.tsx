import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { findNew, onceSenderOf, UnknownOutcome } from '#/core/api/onceSender';
import { useSubmission } from '#/core/api/useSubmission';
import { formatPaymentAmount, getNumericValue } from '#/core/money/amounts';
import { dismissNotice, showFailure, showNotice } from '#/core/notices/noticeStore';
import { refreshQueries } from '#/core/query/refreshQueries';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AmountField } from '#/design/components/AmountField';
import { Button } from '#/design/components/Button';
import { SentBefore } from '#/design/components/SentBefore';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { payoutAmountInCents } from '../payoutAmount';
import { PAYOUT_QUERY_KEY, type PayoutBalance, type PayoutRequest } from '../records';
import { getPayoutRequests, requestPayout } from '../service';

interface PayoutFormProps {
  balance: PayoutBalance[];
  onSent: () => void;
}

export function PayoutForm({ balance, onSent }: PayoutFormProps) {
  const t = useTranslation('SettingsRequestPayout');
  const { colors } = useTheme().theme;
  const { submit, isSubmitting, isFromBefore, isWanted } = useSubmission({ about: 'payout' });
  const [amount, setAmount] = useState('');
  const [chosen, setChosen] = useState('');
  const entry = balance.find(({ currency }) => currency === chosen) ?? balance[0];
  const { currency, availableInCents } = entry ?? { currency: t('currency'), availableInCents: 0 };

  const send = async (cents: number) => {
    const wish = `${cents} ${currency}`.toLowerCase();
    const find = await findNew(
      getPayoutRequests,
      (request) => `${request.amountInCents} ${request.currency}`.toLowerCase() === wish,
    );
    await onceSenderOf<PayoutRequest>(`payout ${wish}`).send(async (arrived) => {
      if (!arrived) await requestPayout(cents, currency);
    }, find);
  };

  const change = (text: string) => {
    setAmount(text);
    dismissNotice();
  };

  const confirm = () => {
    Keyboard.dismiss();
    dismissNotice();
    const cents = payoutAmountInCents(amount, availableInCents);
    if (cents === null) {
      showFailure(t('invalidAmount'));
      return;
    }
    void submit(async () => {
      try {
        await send(cents);
      } catch (error) {
        const isUnknown = error instanceof UnknownOutcome;
        if (isUnknown) setAmount('');
        showFailure(isUnknown ? t('maybeSent') : error);
        return;
      } finally {
        // Also after a failure: the money may be on its way.
        void refreshQueries({ queryKey: PAYOUT_QUERY_KEY });
      }
      setAmount('');
      if (isWanted()) onSent();
      else showNotice('SettingsRequestPayout.successTitle');
    });
  };

  return (
    <View style={styles.form}>
      <SentBefore when={isFromBefore} />
      <View style={[styles.card, { backgroundColor: colors.raised }]}>
        <Text variant="pSemiBold" role="heading">
          {t('amountToWithdraw')}
        </Text>
        {balance.length > 1 && (
          <View role="radiogroup" aria-label={t('selectCurrency')} style={styles.currencies}>
            {balance.map((other) => (
              <CurrencyPill
                key={other.currency}
                currency={other.currency}
                isChosen={other === entry}
                isLocked={isSubmitting}
                onPress={() => {
                  setChosen(other.currency);
                  change('');
                }}
              />
            ))}
          </View>
        )}
        <AmountField
          placeholder={t('amountPlaceholder')}
          unit={currency.toUpperCase()}
          value={amount}
          editable={!isSubmitting}
          onChangeText={(text) => change(getNumericValue(text))}
        />
        <Text color={colors.textSecondary}>
          {t('availableBalance')}
          <Text variant="pSemiBold">{formatPaymentAmount(availableInCents, currency)}</Text>
        </Text>
      </View>
      <Text variant="p2" align="center" color={colors.textSecondary}>
        {t('disclaimer')}
      </Text>
      <Button
        size="lg"
        title={t('confirm')}
        loading={isSubmitting}
        disabled={availableInCents <= 0}
        onPress={confirm}
      />
    </View>
  );
}

interface CurrencyPillProps {
  currency: string;
  isChosen: boolean;
  isLocked: boolean;
  onPress: () => void;
}

function CurrencyPill({ currency, isChosen, isLocked, onPress }: CurrencyPillProps) {
  const { colors } = useTheme().theme;
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isChosen}
      disabled={isLocked}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: isChosen ? colors.primary : colors.surfaceSecondary }]}
    >
      <Text variant="p2SemiBold" color={isChosen ? colors.onPrimary : colors.textSecondary}>
        {currency.toUpperCase()}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  form: { gap: spacing.s4 },
  card: { gap: spacing.s4, padding: spacing.s4, borderRadius: radius.r6 },
  currencies: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s2 },
  pill: {
    minWidth: 64,
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.s4,
    borderRadius: radius.full,
  },
});
