import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { GenericModal } from '#/design/components/GenericModal';
import { Text } from '#/design/components/Text';
import { CheckIcon } from '#/design/icons/CheckIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { getCardName } from '../paymentMethods';
import type { PaymentMethod } from '../records';

interface PaymentSuccessModalProps {
  visible: boolean;
  onClose: () => void;
  /** The card that was added, where it is known. */
  paymentMethod?: PaymentMethod;
}

export function PaymentSuccessModal({ visible, onClose, paymentMethod }: PaymentSuccessModalProps) {
  const t = useTranslation('SettingsPaymentMethods.modals.addSuccess');
  const { colors } = useTheme().theme;
  const details = [
    [t('paymentMethod'), paymentMethod ? getCardName(paymentMethod) : t('card')],
    [t('status'), t('succeeded')],
  ];

  return (
    <GenericModal
      visible={visible}
      icon={<CheckIcon width={48} height={48} color={colors.success} />}
      title={t('title')}
      message={t('message')}
      onClose={onClose}
      containerStyle={styles.dialog}
    >
      <View style={[styles.details, { backgroundColor: colors.control }]}>
        {details.map(([label, value]) => (
          <View key={label} style={styles.detail}>
            <Text variant="p2" color={colors.textSecondary}>
              {label}
            </Text>
            <Text variant="p2">{value}</Text>
          </View>
        ))}
      </View>
      <Button title={t('confirm')} onPress={onClose} style={styles.back} />
    </GenericModal>
  );
}

const styles = StyleSheet.create({
  dialog: { width: '88%', maxWidth: 360 },
  details: { gap: spacing.s2, margin: spacing.s4, padding: spacing.s4, borderRadius: radius.r5 },
  back: { marginHorizontal: spacing.s4, marginBottom: spacing.s4 },
  detail: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: spacing.s2 },
});
