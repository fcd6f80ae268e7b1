import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useSubmission } from '#/core/api/useSubmission';
import { getNumericValue } from '#/core/money/amounts';
import { dismissNotice, showFailure } from '#/core/notices/noticeStore';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AmountField } from '#/design/components/AmountField';
import { Button } from '#/design/components/Button';
import { SentBefore } from '#/design/components/SentBefore';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';

/** In whole kroner. The maximum is only a suggestion. */
const SUBSCRIPTION_PRICE_LIMITS = { MINIMUM: 9, DISPLAY_MAXIMUM: 99 };

interface SubscriptionPriceFormProps {
  /** Null while there is none. */
  savedAmount: number | null;
  buttonTitle: string;
  onSave: (amount: number) => Promise<unknown>;
}

export function SubscriptionPriceForm({ savedAmount, buttonTitle, onSave }: SubscriptionPriceFormProps) {
  const t = useTranslation('SubscriptionSetup');
  const { colors } = useTheme().theme;
  const profileId = useSession().user?.profileId;
  const { submit, isSubmitting, isFromBefore } = useSubmission({
    about: `subscription price of ${profileId}`,
  });
  // Null until the person types: then a newer saved price shows by itself.
  const [typed, setTyped] = useState<string | null>(null);
  const text = typed ?? (savedAmount ? String(savedAmount) : '');

  const save = () => {
    Keyboard.dismiss();
    const amount = Number(text);
    if (!Number.isInteger(amount) || amount < SUBSCRIPTION_PRICE_LIMITS.MINIMUM) {
      showFailure(t('amountRequired'));
      return;
    }
    void submit(async () => {
      try {
        await onSave(amount);
        setTyped(String(amount));
      } catch (error) {
        showFailure(error, t('saveFailed'));
      }
    });
  };

  return (
    <>
      <SentBefore when={isFromBefore} />
      <View style={{ gap: spacing.s2 }}>
        <AmountField
          placeholder={t('amount')}
          unit={t('perMonth')}
          keyboardType="number-pad"
          value={text}
          editable={!isSubmitting}
          onChangeText={(newText) => {
            setTyped(getNumericValue(newText));
            dismissNotice();
          }}
        />
        <Text variant="p2" color={colors.textSecondary}>
          {t('limits', {
            minimum: SUBSCRIPTION_PRICE_LIMITS.MINIMUM,
            maximum: SUBSCRIPTION_PRICE_LIMITS.DISPLAY_MAXIMUM,
          })}
        </Text>
      </View>
      <Button size="lg" title={buttonTitle} loading={isSubmitting} onPress={save} />
    </>
  );
}
