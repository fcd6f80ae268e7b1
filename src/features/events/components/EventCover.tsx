/*
 * Draws the top of an event's page as a stack of layers: picture, gradient, lock overlay, round
 * buttons, date badge. Later siblings are painted over earlier ones, so their order in the tree
 * matters: the buttons come after the overlay and stay on top of it when the event is locked. The
 * lock changes the blur, the gradient and the overlay, but the buttons and the badge are the same
 * with or without it. All presses are handed to the parent.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getEventDateDisplay } from '#/core/dates/eventDates';
import { getImageSource } from '#/core/images/imageSource';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { useTranslation } from '#/core/texts/I18nProvider';
import { FillingPicture } from '#/design/components/FillingPicture';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { ChevronLeft } from '#/design/icons/ChevronLeft';
import { ShareIcon } from '#/design/icons/ShareIcon';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';
import type { ArtistEvent } from '#/features/catalogue/events/records';
import { PremiumLockOverlay } from '#/features/payments/subscriptions/components/PremiumLockOverlay';

/**
 * Width divided by height: a cover 350 wide is 250 high.
 */
const ASPECT_RATIO = 1.4;
/**
 * Applied to the fallback picture as well, since the blur depends on the lock alone.
 */
const LOCKED_BLUR_RADIUS = 15;

interface EventCoverProps {
  event: ArtistEvent;
  /** The cover is blurred, and the button to subscribe stands over it. */
  isLocked: boolean;
  /**
   * Passed to the overlay, which is rendered only under the lock.
   */
  onSubscribe: () => void;
  onBack: () => void;
  /** For who owns the event; everybody else gets a button to share it. */
  onMenu?: () => void;
  /**
   * Not used when onMenu is given, because the two buttons share one place.
   */
  onShare: () => void;
}

/**
 * Whether onMenu is passed decides which button stands at the right, so a caller must leave it
 * undefined for people who don't own the event.
 */
export function EventCover({ event, isLocked, onSubscribe, onBack, onMenu, onShare }: EventCoverProps) {
  const t = useTranslation('Events');
  const tFeed = useTranslation('Feed');
  const { colors } = useTheme().theme;
  // Added to the buttons' offset, so they clear a notch or status bar while the picture itself
  // runs up behind it.
  const { top } = useSafeAreaInsets();
  // An empty day hides the whole badge, month included.
  const { day, month } = getEventDateDisplay(event.date);

  // The gradient needs as many locations as colours, four in both cases. Locked, the first three
  // colours are equal, so the shade is even down to 0.75 and then runs into the page's background.
  // Unlocked, it lightens by 0.35, is clear at 0.6 and reaches the background at 1.
  return (
    <View style={styles.cover}>
      <FillingPicture
        source={getImageSource(event.coverImage) ?? SHIPPED_PICTURES.event}
        blurRadius={isLocked ? LOCKED_BLUR_RADIUS : 0}
      />
      <LinearGradient
        // The lock's white text must be readable on any picture.
        colors={
          isLocked
            ? [palette.blackAlpha50, palette.blackAlpha50, palette.blackAlpha50, colors.background]
            : [palette.blackAlpha50, palette.blackAlpha5, colors.backgroundClear, colors.background]
        }
        locations={[0, 0.35, isLocked ? 0.75 : 0.6, 1]}
        style={styles.shade}
      />
      {isLocked && <PremiumLockOverlay onSubscribe={onSubscribe} />}
      <View style={[styles.buttons, { top: top + spacing.s4 }]}>
        <IconButton
          Icon={ChevronLeft}
          label={tFeed('artistProfile.header.goBack')}
          size={24}
          look="onPicture"
          circle={40}
          onPress={onBack}
        />
        {onMenu ? (
          <IconButton
            Icon={ThreeDotsIcon}
            label={t('moreOptions')}
            look="onPicture"
            circle={40}
            onPress={onMenu}
          />
        ) : (
          <IconButton
            Icon={ShareIcon}
            label={tFeed('postMenu.share')}
            look="onPicture"
            circle={40}
            onPress={onShare}
          />
        )}
      </View>
      {day !== '' && (
        <View style={[styles.badge, { backgroundColor: colors.raised }]}>
          <Text variant="p2" color={colors.textSecondary}>
            {month}
          </Text>
          <Text variant="h4">{day}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * The shade takes no touches, so it can't block what lies under it. The button row is box-none:
 * its two buttons can be pressed, while touches in the gap between them go through to the layers
 * below.
 */
const styles = StyleSheet.create({
  cover: { width: '100%', aspectRatio: ASPECT_RATIO, overflow: 'hidden' },
  shade: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  buttons: {
    position: 'absolute',
    left: spacing.s4,
    right: spacing.s4,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  badge: {
    position: 'absolute',
    right: spacing.s4,
    bottom: spacing.s4,
    minWidth: 56,
    alignItems: 'center',
    paddingVertical: spacing.s2,
    paddingHorizontal: spacing.s3,
    borderRadius: radius.r4,
  },
});
