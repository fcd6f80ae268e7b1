import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';

interface InvoiceNoticeProps {
  isPaid: boolean;
  /** Whether the way leads on to writing to the artist. */
  isForMessages: boolean;
  onOpen: () => void;
}

/** Stands above the button until the invoice is paid, and a moment longer. */
export function InvoiceNotice({ isPaid, isForMessages, onOpen }: InvoiceNoticeProps) {
  const t = useTranslation('Feed.subscription');
  const { colors } = useTheme().theme;
  const confirmation = isForMessages ? t('invoiceConfirmed') : t('paymentConfirmed');

  return (
    <View style={[styles.notice, { backgroundColor: colors.backgroundTertiary }]}>
      <Announcement align="center">{isPaid ? confirmation : t('invoicePending')}</Announcement>
      {!isPaid && (
        <Pressable accessibilityRole="link" hitSlop={spacing.s3} onPress={onOpen}>
          <Text variant="pSemiBold" align="center" color={colors.primary}>
            {t('openInvoice')}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: spacing.s2, padding: spacing.s4, borderRadius: radius.r6 },
});
