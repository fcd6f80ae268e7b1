import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { showFailure } from '#/core/notices/noticeStore';
import { offerText } from '#/core/notices/offerText';
import { Button } from '#/design/components/Button';
import { GenericBottomSheet } from '#/design/components/GenericBottomSheet';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { CloseCross } from '#/design/icons/CloseCross';
import { CopyCheckIcon } from '#/design/icons/CopyCheckIcon';
import { CopyIcon } from '#/design/icons/CopyIcon';
import { useSheetHeight } from '#/design/sheetHeight';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { copyText } from '#/platform/clipboard';
import type { PaymentTransaction, TransactionListTexts } from '../transactions';

interface TransactionDetailsSheetProps {
  /** The sheet is open while there is one. */
  transaction: PaymentTransaction | null;
  /** The texts of the list. */
  t: TransactionListTexts;
  /** Whether `accountName` is an artist's. */
  hasAccount: boolean;
  onClose: () => void;
}

const CONTENT_HEIGHT = 360;

export function TransactionDetailsSheet({
  transaction,
  t,
  hasAccount,
  onClose,
}: TransactionDetailsSheetProps) {
  const { colors } = useTheme().theme;
  const height = useSheetHeight(0.58, CONTENT_HEIGHT);
  return (
    <GenericBottomSheet
      label={t('details.title')}
      isOpen={transaction !== null}
      onClose={onClose}
      snapPoints={[height]}
      backgroundColor={colors.backgroundSecondary}
      handleIndicatorColor={colors.border}
      bottomSheetContentStyle={styles.content}
    >
      {transaction && (
        <>
          <View style={styles.header}>
            <View style={styles.side} />
            <Text variant="pSemiBold" role="heading" align="center" style={styles.title}>
              {t('details.title')}
            </Text>
            <IconButton
              Icon={CloseCross}
              label={t('details.close')}
              size={16}
              style={styles.side}
              onPress={onClose}
            />
          </View>
          {hasAccount && (
            <TransactionDetailRow label={t('details.account')} value={transaction.accountName} />
          )}
          <TransactionDetailRow label={t('details.amount')} value={transaction.amount} />
          <TransactionDetailRow label={t('details.type')} value={transaction.title} />
          <TransactionDetailRow label={t('details.time')} value={transaction.time} />
          <TransactionId label={t('details.transactionId')} value={transaction.transactionId} />
          <Button
            size="lg"
            title={t('details.share')}
            onPress={() => offerText(createShareMessage(transaction, t)).catch(showFailure)}
            style={styles.share}
          />
        </>
      )}
    </GenericBottomSheet>
  );
}

function createShareMessage(
  { transactionId, amount, title, time }: PaymentTransaction,
  t: TransactionListTexts,
): string {
  return [
    `${t('details.title')}:`,
    ...(transactionId ? [`${t('details.transactionId')}: ${transactionId}`] : []),
    `${t('details.amount')}: ${amount}`,
    `${t('details.type')}: ${title}`,
    `${t('details.time')}: ${time}`,
  ].join('\n');
}

function TransactionId({ label, value }: { label: string; value: string }) {
  const { colors } = useTheme().theme;
  const { isCopied, showCopiedFeedback } = useCopiedFeedback();
  if (!value) return <TransactionDetailRow label={label} value="—" />;
  const Icon = isCopied ? CopyCheckIcon : CopyIcon;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => copyText(value).then(showCopiedFeedback, showFailure)}
      style={styles.row}
    >
      <Text color={colors.textSecondary}>{label}</Text>
      <View style={styles.copied}>
        <Icon width={18} height={18} color={isCopied ? colors.success : colors.textSecondary} />
        <Text align="right" style={styles.value}>
          {value}
        </Text>
      </View>
    </Pressable>
  );
}

function TransactionDetailRow({ label, value }: { label: string; value: string }) {
  const { colors } = useTheme().theme;
  return (
    <View style={styles.row}>
      <Text color={colors.textSecondary}>{label}</Text>
      <Text align="right" style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

const COPIED_ICON_DURATION_MS = 2000;

/** Counts from the last copy. */
function useCopiedFeedback() {
  const [isCopied, setIsCopied] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    isCopied,
    showCopiedFeedback: () => {
      clearTimeout(timer.current);
      setIsCopied(true);
      timer.current = setTimeout(() => setIsCopied(false), COPIED_ICON_DURATION_MS);
    },
  };
}

const styles = StyleSheet.create({
  content: { gap: spacing.s4, padding: spacing.s4 },
  header: { flexDirection: 'row', alignItems: 'center' },
  side: { width: 24, alignItems: 'center' },
  title: { flex: 1 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.s4 },
  value: { flexShrink: 1 },
  copied: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, flexShrink: 1 },
  share: { marginTop: spacing.s2 },
});
