import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { BankIcon } from '#/design/icons/BankIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke } from '#/design/tokens';
import type { PaymentBrand } from '../records';
import { CardMenuButton } from './CardMenuButton';
import { PaymentBrandMark } from './PaymentBrandMark';

interface PayoutMethodCardProps {
  /** With the hidden digits as stars. */
  accountNumber?: string;
  isBank: boolean;
  brand?: PaymentBrand;
  fullName?: string;
  subline?: string;
  /** Not shown for a bank account. */
  email?: string;
  address?: string;
  country?: string;
  onOpenActions: () => void;
}

/** Where an artist's earnings go. */
export function PayoutMethodCard({
  accountNumber,
  isBank,
  brand = 'mastercard',
  fullName,
  subline,
  email,
  address,
  country,
  onOpenActions,
}: PayoutMethodCardProps) {
  const t = useTranslation('PayoutsSetup');
  const { colors } = useTheme().theme;
  const details = [subline, isBank ? '' : email, address, country].filter(Boolean);

  return (
    <View style={[styles.card, { backgroundColor: colors.raised, borderColor: colors.outline }]}>
      <View style={styles.number}>
        <Text variant="pSemiBold">{accountNumber}</Text>
        <CardMenuButton label={t('paymentMethodActions')} onPress={onOpenActions} />
      </View>
      {isBank ? (
        <BankIcon width={20} height={20} color={colors.textPrimary} />
      ) : (
        <PaymentBrandMark brand={brand} />
      )}
      {fullName && <Text>{fullName}</Text>}
      {details.map((detail) => (
        <Text key={detail} variant="p2" color={colors.textSecondary}>
          {detail}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'flex-start',
    gap: spacing.s1,
    padding: spacing.s4,
    borderRadius: radius.r6,
    borderWidth: stroke.s2,
  },
  number: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spacing.s2,
  },
});
