import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ImageSource } from '#/core/images/imageSource';
import { getBottomTabBarHeight } from '#/core/navigation/bottomNav';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { Text } from '#/design/components/Text';
import { CheckIcon } from '#/design/icons/CheckIcon';
import { useMiniPlayerContentInset } from '#/design/miniPlayerInset';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';

interface DmAccessProps {
  artistName: string;
  artistImage: ImageSource;
  /** Says what messages are good for, to whoever has yet to see the bundles. */
  showsOffers: boolean;
  errorMessage: string;
  onBack: () => void;
  /** The next step, at the foot. */
  children: ReactNode;
}

const OFFERS = ['messagingAccess', 'supportArtist', 'renewsManually'] as const;

/** What writing to an artist takes. */
export function DmAccess({
  artistName,
  artistImage,
  showsOffers,
  errorMessage,
  onBack,
  children,
}: DmAccessProps) {
  const t = useTranslation('Chats.dmAccess');
  const { colors } = useTheme().theme;
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = getBottomTabBarHeight(bottom) + useMiniPlayerContentInset() + spacing.s9;

  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <ScreenHeader title={t('title')} onBack={onBack} />
      <ScrollView contentContainerStyle={[styles.body, { paddingBottom }]}>
        <Picture source={artistImage} style={styles.picture} />
        <Text variant="h3" role="heading" align="center">
          {artistName && t('connectWith', { name: artistName })}
        </Text>
        <Text align="center" color={colors.textSecondary}>
          {t('priceDetails')}
        </Text>
        {showsOffers && (
          <View style={styles.offers}>
            {OFFERS.map((offer) => (
              <View key={offer} style={styles.offer}>
                <CheckIcon width={22} height={22} color={colors.primary} />
                <Text style={styles.offerText}>{t(`offers.${offer}`)}</Text>
              </View>
            ))}
          </View>
        )}
        <View style={styles.footer}>
          {children}
          {errorMessage !== '' && (
            <Text align="center" color={colors.error} accessibilityLiveRegion="polite">
              {errorMessage}
            </Text>
          )}
          <Text variant="infoText" align="center" color={colors.textSecondary}>
            {t('disclaimer')}
          </Text>
        </View>
      </ScrollView>
    </View>
  );
}

const PICTURE_SIZE = 80;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { flexGrow: 1, gap: spacing.s2, paddingHorizontal: spacing.s4, paddingTop: spacing.s6 },
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    alignSelf: 'center',
    marginBottom: spacing.s2,
    borderRadius: radius.full,
  },
  offers: { gap: spacing.s3, marginTop: spacing.s6 },
  offer: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  offerText: { flex: 1 },
  footer: { flexGrow: 1, justifyContent: 'flex-end', gap: spacing.s4, marginTop: spacing.s7 },
});
