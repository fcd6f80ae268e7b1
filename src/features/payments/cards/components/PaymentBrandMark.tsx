import { StyleSheet, View } from 'react-native';
import { Text } from '#/design/components/Text';
import { palette, radius, spacing } from '#/design/tokens';
import { PAYMENT_BRAND_LABELS, type PaymentBrand } from '../records';

/** The sign of a card's brand. */
export function PaymentBrandMark({ brand }: { brand: PaymentBrand }) {
  if (brand === 'visa') return <Text style={styles.visa}>{PAYMENT_BRAND_LABELS.visa}</Text>;
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={PAYMENT_BRAND_LABELS.mastercard}
      style={styles.mastercard}
    >
      <View style={styles.circles}>
        <View style={[styles.circle, { backgroundColor: palette.red200 }]} />
        <View style={[styles.circle, styles.secondCircle]} />
      </View>
      <Text aria-hidden style={styles.word}>
        mastercard
      </Text>
    </View>
  );
}

const CIRCLE = 14;

const styles = StyleSheet.create({
  visa: {
    paddingHorizontal: spacing.s1,
    borderRadius: radius.r1,
    // The brand's blue can't be read on the dark theme.
    backgroundColor: palette.white100,
    color: palette.blue300,
    fontSize: 10,
    fontWeight: '800',
    fontStyle: 'italic',
  },
  mastercard: { width: 35, alignItems: 'center' },
  circles: { flexDirection: 'row' },
  circle: { width: CIRCLE, height: CIRCLE, borderRadius: radius.full },
  secondCircle: { marginLeft: 9 - CIRCLE, backgroundColor: palette.orange500, opacity: 0.9 },
  word: { fontSize: 4, lineHeight: 6 },
});
