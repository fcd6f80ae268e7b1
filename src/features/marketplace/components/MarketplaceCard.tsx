/*
 * Draws one card, for either a pitch or an application. isApplicationPitch decides once which it
 * is, and from that follow the price, the date and the mark at the foot: a StatusBadge for an
 * application, the tag for a pitch. The card keeps no state of its own; presses on it and on the
 * bookmark go to the caller, who passes the new isBookmarked back in.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { formatDeadlineDate } from '#/core/dates/deadlines';
import { getImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { FillingPicture } from '#/design/components/FillingPicture';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { BookmarkIcon } from '#/design/icons/BookmarkIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, PRESSED_OPACITY, palette, radius, spacing } from '#/design/tokens';
import { formatPitchPrice } from '../pitches/mappers';
import { isApplicationPitch, type MarketplaceApplication, type MarketplacePitch } from '../pitches/records';
import { StatusBadge } from './StatusBadge';

interface MarketplaceCardProps {
  pitch: MarketplacePitch | MarketplaceApplication;
  /** What stands for a deadline that there isn't. */
  noDate?: string;
  onPress: () => void;
  /**
   * Has an effect only together with onToggleBookmark: it picks the button's label and whether it
   * is on.
   */
  isBookmarked?: boolean;
  /** Without it there is no button for saving. */
  onToggleBookmark?: (pitchId: string) => void;
}

/** A pitch, or one of the artist's applications, which shows its date in place of price and deadline. */
export function MarketplaceCard({
  pitch,
  noDate,
  onPress,
  isBookmarked = false,
  onToggleBookmark,
}: MarketplaceCardProps) {
  const t = useTranslation('Marketplace');
  const { colors } = useTheme().theme;
  // Without a source the cover stays a plain surface of the same size, so the texts don't move.
  const cover = getImageSource(pitch.imageUrl);
  const muted = colors.textTertiary;
  // As a const it also narrows the type of pitch below: honorarium and tag are read only from a
  // pitch, status only from an application.
  const isApplication = isApplicationPitch(pitch);
  const honorarium = isApplication ? undefined : pitch.honorarium;
  // An application with updatedAt shows that date bare. One without it gets the deadline text like
  // a pitch, and noDate counts only there.
  const date =
    isApplication && pitch.updatedAt
      ? formatDeadlineDate(pitch.updatedAt)
      : t('deadline', { date: formatDeadlineDate(pitch.endAt, noDate) });

  // The bookmark lies over the card's lower right corner, so when it is there the mark gets a
  // right margin to keep a long tag clear of it.
  return (
    <View style={[styles.card, { backgroundColor: colors.raised }]}>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={({ pressed }) => [styles.press, pressed && { opacity: PRESSED_OPACITY }]}
      >
        <View style={[styles.cover, { backgroundColor: colors.surfaceDisabled }]}>
          {cover && <FillingPicture source={cover} />}
        </View>
        <View style={styles.column}>
          <View style={styles.texts}>
            <Text variant="p2" color={muted} numberOfLines={1}>
              {pitch.brand}
            </Text>
            <Text numberOfLines={2} style={styles.strong}>
              {pitch.title}
            </Text>
            {honorarium && (
              <Text style={styles.strong}>{formatPitchPrice(honorarium.amount, honorarium.currency)}</Text>
            )}
            <Text variant="p2" color={muted}>
              {date}
            </Text>
          </View>
          <View style={[styles.mark, onToggleBookmark && styles.besideBookmark]}>
            {isApplication ? (
              <StatusBadge status={pitch.status} />
            ) : (
              pitch.tag !== '' && (
                <View style={styles.tag}>
                  <Text variant="link" color={palette.orange500} numberOfLines={1}>
                    {pitch.tag}
                  </Text>
                </View>
              )
            )}
          </View>
        </View>
      </Pressable>
      {onToggleBookmark && (
        <IconButton
          Icon={BookmarkIcon}
          label={t(isBookmarked ? 'unbookmark' : 'bookmark')}
          size={16}
          isOn={isBookmarked}
          style={styles.bookmark}
          onPress={() => onToggleBookmark(pitch.id)}
        />
      )}
    </View>
  );
}

/**
 * The column beside the cover takes this height as its minimum. With short texts it is 124 high,
 * and space-between sets the mark level with the cover's lower edge; longer texts make the card
 * grow.
 */
const COVER = { width: 107, height: 124 };

const styles = StyleSheet.create({
  card: { borderRadius: radius.r6 },
  press: { flexDirection: 'row', gap: spacing.s3, padding: spacing.s3 },
  cover: { ...COVER, borderRadius: radius.r4, overflow: 'hidden' },
  column: { flex: 1, minHeight: COVER.height, justifyContent: 'space-between', gap: spacing.s2 },
  texts: { gap: spacing.s0 },
  strong: { fontFamily: fontFamily.semiBold },
  mark: { alignItems: 'flex-start' },
  tag: {
    maxWidth: '100%',
    backgroundColor: palette.orangeAlpha10,
    borderRadius: radius.full,
    paddingHorizontal: spacing.s2_5,
    paddingVertical: spacing.s0,
  },
  besideBookmark: { marginRight: spacing.s7 },
  // Beside the card's own button, not in it: each can be reached by itself.
  bookmark: { position: 'absolute', right: spacing.s3, bottom: spacing.s3, padding: spacing.s0 },
});
