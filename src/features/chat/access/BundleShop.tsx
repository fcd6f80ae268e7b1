import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { EarlyPressShield } from '#/design/components/EarlyPressShield';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke } from '#/design/tokens';
import { CardRadio } from '#/features/payments/cards/components/CardRadio';
import { usePressInSight } from '#/features/payments/components/pressInSight';
import type { DmBundle } from './records';
import type { useBundlePurchase } from './useBundlePurchase';

type Purchase = ReturnType<typeof useBundlePurchase>;

interface BundleShopProps {
  bundles: DmBundle[];
  purchase: Purchase;
  onAddPaymentMethod: () => void;
}

/** The bundles that an artist sells, and with what they are paid. A press buys. */
export function BundleShop({ bundles, purchase, onAddPaymentMethod }: BundleShopProps) {
  const t = useTranslation('Chats.dmAccess');
  const { colors } = useTheme().theme;
  const { cards, openPurchase, errorMessage } = purchase;
  // An invoice is withdrawn with its bundle; what a card has paid is still to come.
  const isAwaited =
    openPurchase && (!openPurchase.invoiceUrl || bundles.some(({ id }) => id === openPurchase.bundle.id));
  const offers = bundles.map(({ id, price }) => `${id} ${price}`).join();
  const above = `${cards.isLoading} ${cards.hasFailed} ${cards.list.length}`;
  return (
    <View style={styles.shop}>
      <Text variant="h4" role="heading">
        {t('chooseBundle')}
      </Text>
      <PaymentArea purchase={purchase} onAddPaymentMethod={onAddPaymentMethod} />
      {/* A press that was meant for another price counts for nothing, nor does one while the rows move. */}
      <View key={`${offers} ${above} ${errorMessage} ${Boolean(isAwaited)}`}>
        <EarlyPressShield />
        {bundles.length === 0 && (
          <Text color={colors.textSecondary} style={styles.empty}>
            {t('noBundles')}
          </Text>
        )}
        {bundles.map((bundle) => (
          <BundleRow
            key={bundle.id}
            bundle={bundle}
            isBought={bundle.id === purchase.boughtId}
            isLocked={purchase.isLocked}
            onPress={() => purchase.buy(bundle)}
          />
        ))}
      </View>
      {isAwaited && (
        <View style={[styles.notice, { backgroundColor: colors.backgroundTertiary }]}>
          <Announcement align="center">
            {t(openPurchase.invoiceUrl ? 'paymentOpen' : 'paymentAwaited')}
          </Announcement>
        </View>
      )}
    </View>
  );
}

function PaymentArea({ purchase, onAddPaymentMethod }: Omit<BundleShopProps, 'bundles'>) {
  const t = useTranslation('Chats.dmAccess');
  const { colors } = useTheme().theme;
  const { list, isLoading, hasFailed } = purchase.cards;

  if (isLoading) return <Text color={colors.textSecondary}>{t('loadingPaymentMethods')}</Text>;
  if (hasFailed) return <Text color={colors.error}>{t('paymentMethodsError')}</Text>;
  if (list.length === 0) {
    return (
      <Text color={colors.textSecondary}>
        {`${t('noPaymentMethod')} `}
        <Text accessibilityRole="link" color={colors.primary} onPress={onAddPaymentMethod}>
          {t('addPaymentMethod')}
        </Text>
        {` ${t('continueWithInvoice')}`}
      </Text>
    );
  }
  return (
    <View accessibilityRole="radiogroup" style={styles.cards}>
      <View>
        <Text variant="pSemiBold" role="heading">
          {t('paymentMethod')}
        </Text>
        <Text variant="p2" color={colors.textSecondary}>
          {t(list.some(({ isDefault }) => isDefault) ? 'defaultCardSelected' : 'chooseCard')}
        </Text>
      </View>
      {list.map((card) => (
        <CardRadio
          key={card.id}
          card={card}
          isSelected={card.id === purchase.selectedCardId}
          isDisabled={purchase.boughtId !== null}
          onSelect={() => purchase.chooseCard(card.id)}
        />
      ))}
    </View>
  );
}

interface BundleRowProps {
  bundle: DmBundle;
  isBought: boolean;
  isLocked: boolean;
  onPress: () => void;
}

function BundleRow({ bundle, isBought, isLocked, onPress }: BundleRowProps) {
  const t = useTranslation('Chats.dmAccess');
  const { colors } = useTheme().theme;
  const row = useRef<View>(null);
  const pressInSight = usePressInSight();
  return (
    <Pressable
      ref={row}
      accessibilityRole="button"
      aria-busy={isBought}
      disabled={isLocked}
      onPress={() => pressInSight(row.current, onPress)}
      style={({ pressed }) => [
        styles.bundle,
        { borderColor: colors.line },
        (pressed || isBought) && styles.dimmed,
      ]}
    >
      <View style={styles.bundleTexts}>
        <Text variant="pSemiBold" numberOfLines={1}>
          {bundle.name}
        </Text>
        <Text variant="p2" color={colors.textSecondary} numberOfLines={1}>
          {t('messageCount', { count: bundle.messageCount })}
          {isBought && ` · ${t('buying')}`}
        </Text>
      </View>
      <Text variant="pSemiBold">{`${bundle.price} ${bundle.currency}`}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  shop: { gap: spacing.s4 },
  cards: { gap: spacing.s3 },
  empty: { paddingVertical: spacing.s4 },
  bundle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s3_5,
    borderBottomWidth: stroke.s2,
  },
  bundleTexts: { flex: 1 },
  dimmed: { opacity: 0.6 },
  notice: { padding: spacing.s4, borderRadius: radius.r6 },
});
