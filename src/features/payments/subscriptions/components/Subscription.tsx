import { formatDeadlineDate } from '#/core/dates/deadlines';
import { FALLBACK_ARTIST_AVATAR } from '#/core/images/artistPicture';
import type { ImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { Button } from '#/design/components/Button';
import { GenericModal } from '#/design/components/GenericModal';
import { Text } from '#/design/components/Text';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { OfferPage } from '../../components/OfferPage';
import { currencyOf, type SubscriptionArtist, useArtistSubscriptionFlow } from '../useArtistSubscriptionFlow';
import { CardChooser } from './CardChooser';
import { InvoiceNotice } from './InvoiceNotice';

interface SubscriptionProps {
  artist: SubscriptionArtist;
  name: string;
  picture?: ImageSource;
  /** Whether the person came here to write to the artist. */
  isForMessages: boolean;
  isOnScreen: () => boolean;
  onBack: () => void;
  onSubscribed: () => void;
}

const OFFERS = ['exclusiveContent', 'directMessage', 'earlyAccess'] as const;

/** What a subscription costs and offers, and the one button that begins or ends it. */
export function Subscription({
  name,
  picture = FALLBACK_ARTIST_AVATAR,
  isForMessages,
  onBack,
  ...options
}: SubscriptionProps) {
  const t = useTranslation('Feed.subscription');
  const { colors } = useTheme().theme;
  const paddingBottom = useRoomAtFoot() + spacing.s6;
  const flow = useArtistSubscriptionFlow(options);
  const { isFan, isSubscribed, isEnding, dialog, closeDialog } = flow;
  const isChoosing = dialog === 'chooseCard';

  return (
    <>
      <OfferPage
        title={t('title')}
        picture={picture}
        heading={name && t('artistSubscription', { name })}
        terms={
          isFan && (
            <>
              <PriceLine price={flow.price} />
              {flow.paidUntil && (
                <Text align="center" color={colors.textSecondary}>
                  {t(isEnding ? 'endsOn' : 'renewsOn', { date: formatDeadlineDate(flow.paidUntil) })}
                </Text>
              )}
            </>
          )
        }
        offersTitle={t('offersTitle')}
        offers={OFFERS.map((offer) => t(`offers.${offer}`))}
        paddingBottom={paddingBottom}
        onBack={onBack}
      >
        {flow.errorMessage !== '' && !isChoosing && (
          <Announcement align="center" color={colors.error}>
            {flow.errorMessage}
          </Announcement>
        )}
        {flow.invoice && (
          <InvoiceNotice
            isPaid={flow.invoice === 'paid'}
            isForMessages={isForMessages}
            onOpen={flow.reopenInvoice}
          />
        )}
        <Button
          size="lg"
          title={t(isSubscribed ? 'cancelBtn' : isEnding ? 'keepBtn' : 'subscribeBtn')}
          variant={isSubscribed ? 'outline' : 'primary'}
          loading={flow.isActionLoading}
          disabled={flow.isActionDisabled}
          onPress={flow.pressAction}
        />
        {isFan && (
          <Text variant="infoText" align="center" color={colors.textSecondary}>
            {t(isSubscribed ? 'disclaimerCancel' : isEnding ? 'disclaimerKeep' : 'disclaimerSubscribe')}
          </Text>
        )}
      </OfferPage>

      <CardChooser
        visible={isChoosing}
        cards={flow.cards}
        selectedCardId={flow.selectedCardId}
        onSelect={flow.selectCard}
        errorMessage={isChoosing ? flow.errorMessage : ''}
        isBusy={flow.isSubmitting}
        onProceed={flow.payWithSelectedCard}
        onClose={closeDialog}
      />
      <GenericModal
        visible={dialog === 'confirmCancel'}
        title={t('cancelModal.title')}
        message={t('cancelModal.body', { name: name || t('artistFallback') })}
        confirmText={t('cancelModal.confirm')}
        cancelText={t('cancelModal.back')}
        cancelColor={colors.primary}
        isBusy={flow.isSubmitting}
        onConfirm={flow.confirmCancel}
        onClose={closeDialog}
      />
      <GenericModal
        visible={dialog === 'cancelled'}
        title={t('canceledModal.title')}
        message={t('canceledModal.body')}
        confirmText={t('canceledModal.ok')}
        confirmColor={colors.primary}
        onConfirm={() => {
          closeDialog();
          onBack();
        }}
        onClose={() => {
          closeDialog();
          onBack();
        }}
      />
    </>
  );
}

type Price = ReturnType<typeof useArtistSubscriptionFlow>['price'];

function PriceLine({ price: { data, isSet, isLoading } }: { price: Price }) {
  const t = useTranslation('Feed.subscription');
  const { colors } = useTheme().theme;
  const text = () => {
    if (isLoading) return t('loading');
    if (data === undefined) return t('priceDetails');
    if (data === null || !isSet) return t('priceNotSet');
    return t('priceDetailsWithAmount', { amount: data.amount, currency: currencyOf(data) });
  };
  return (
    <Text align="center" color={colors.textSecondary}>
      {text()}
    </Text>
  );
}
