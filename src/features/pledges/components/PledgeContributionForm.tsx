import { useRouter } from 'expo-router';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSubmissionWithNotice } from '#/core/api/useSubmission';
import { getNumericValue, isValidPositiveNumber } from '#/core/money/amounts';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { dismissNotice, showNotice } from '#/core/notices/noticeStore';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
import { AmountField } from '#/design/components/AmountField';
import { Button } from '#/design/components/Button';
import { GenericModal } from '#/design/components/GenericModal';
import { Text } from '#/design/components/Text';
import { InfoIcon } from '#/design/icons/InfoIcon';
import { ABOVE_SUBMIT, useKeepNoticesAbove } from '#/design/noticePlace';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, palette, radius, spacing } from '#/design/tokens';
import { chosen } from '#/platform/readAloud';
import { useContributeToPledge } from '../queries';

const PLEDGE_OPTIONS = ['50', '100', '200', '300'];

interface PledgeContributionFormProps {
  pledgeId: string;
  title: string;
}

export function PledgeContributionForm({ pledgeId, title }: PledgeContributionFormProps) {
  const t = useTranslation('PledgeContribution');
  const router = useRouter();
  const { colors } = useTheme().theme;
  const paddingBottom = useRoomAtFoot() + spacing.s6;
  const { mutateAsync: contribute } = useContributeToPledge();
  const profileId = useSession().user?.profileId;
  const { submit, isSubmitting, isWanted } = useSubmissionWithNotice({
    ownWords: t('submitError'),
    about: `contribution of ${profileId} to ${pledgeId}`,
  });
  useKeepNoticesAbove(ABOVE_SUBMIT);
  const [amount, setAmount] = useState('');
  const [hasSent, setHasSent] = useState(false);

  const change = (text: string) => {
    setAmount(getNumericValue(text));
    dismissNotice();
  };

  const send = () =>
    submit(async () => {
      if (!isValidPositiveNumber(amount)) throw new Error(t('enterAmountError'));
      await contribute({ pledgeId, amount: Number(amount) });
      setHasSent(true);
      if (!isWanted()) showNotice('PledgeContribution.successTitle');
    });

  const leave = () => {
    setHasSent(false);
    navigateBackOrReplace(router, ROUTES.FEED);
  };

  return (
    <AboveKeyboard style={styles.screen}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.form, { paddingBottom }]}
      >
        <Text variant="h3" role="heading">
          {title}
        </Text>
        <Text variant="pSemiBold">{t('chooseContribution')}</Text>
        <View style={styles.options}>
          {PLEDGE_OPTIONS.map((option) => (
            <Option
              key={option}
              label={`${option}${t('currency')}`}
              isChosen={option === amount}
              isLocked={isSubmitting}
              onPress={() => change(option)}
            />
          ))}
        </View>
        <AmountField
          placeholder={t('otherAmount')}
          unit={t('currency')}
          value={amount}
          onChangeText={change}
          editable={!isSubmitting}
        />
        <View style={styles.notice}>
          <View style={styles.noticeIcon}>
            <InfoIcon width={12} height={12} color={colors.textSecondary} />
          </View>
          <Text variant="p2" color={colors.textSecondary} style={styles.noticeText}>
            {t('notice')}
          </Text>
        </View>
        <Button
          size="lg"
          title={t('submit')}
          loading={isSubmitting}
          onPress={() => void send()}
          style={styles.submit}
        />
      </ScrollView>
      <GenericModal
        visible={hasSent}
        title={t('successTitle')}
        message={t('successMessage')}
        confirmText={t('close')}
        confirmColor={palette.orange500}
        onConfirm={leave}
        onClose={leave}
      />
    </AboveKeyboard>
  );
}

interface OptionProps {
  label: string;
  isChosen: boolean;
  isLocked: boolean;
  onPress: () => void;
}

function Option({ label, isChosen, isLocked, onPress }: OptionProps) {
  const { colors } = useTheme().theme;
  return (
    <Pressable
      accessibilityRole="button"
      {...chosen(isChosen)}
      disabled={isLocked}
      onPress={onPress}
      style={({ pressed }) => [
        styles.option,
        { backgroundColor: isChosen ? colors.textPrimary : colors.control },
        pressed && { opacity: PRESSED_OPACITY },
      ]}
    >
      <Text variant="p2SemiBold" color={isChosen ? colors.background : colors.textPrimary} numberOfLines={1}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  form: { flexGrow: 1, gap: spacing.s4, paddingHorizontal: spacing.s4, paddingTop: spacing.s4 },
  // In one row, unless the text is large.
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s2 },
  option: {
    flexGrow: 1,
    minWidth: '22%',
    paddingHorizontal: spacing.s2,
    minHeight: 41,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  notice: { flexDirection: 'row', gap: spacing.s2 },
  // Level with the first line.
  noticeIcon: { paddingTop: spacing.s1 },
  noticeText: { flex: 1 },
  submit: { marginTop: 'auto' },
});
