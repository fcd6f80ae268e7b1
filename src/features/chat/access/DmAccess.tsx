import type { ReactNode } from 'react';
import type { ImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { Text } from '#/design/components/Text';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { OfferPage } from '#/features/payments/components/OfferPage';

interface DmAccessProps {
  artistName: string;
  artistImage: ImageSource;
  /** Says what messages are good for, to whoever has yet to see the bundles. */
  showsOffers: boolean;
  errorMessage: string;
  /** A purchase of which something is said at the foot. */
  openPurchase: object | null;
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
  openPurchase,
  onBack,
  children,
}: DmAccessProps) {
  const t = useTranslation('Chats.dmAccess');
  const { colors } = useTheme().theme;
  const paddingBottom = useRoomAtFoot('tabBar') + spacing.s9;

  return (
    <OfferPage
      title={t('title')}
      picture={artistImage}
      heading={artistName && t('connectWith', { name: artistName })}
      terms={
        <Text align="center" color={colors.textSecondary}>
          {t('priceDetails')}
        </Text>
      }
      offers={showsOffers ? OFFERS.map((offer) => t(`offers.${offer}`)) : []}
      paddingBottom={paddingBottom}
      saidAtFoot={errorMessage || openPurchase}
      onBack={onBack}
    >
      {children}
      {errorMessage !== '' && (
        <Announcement align="center" color={colors.error}>
          {errorMessage}
        </Announcement>
      )}
      <Text variant="infoText" align="center" color={colors.textSecondary}>
        {t('disclaimer')}
      </Text>
    </OfferPage>
  );
}
