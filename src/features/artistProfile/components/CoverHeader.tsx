/*
 * Draws the fixed backdrop of an artist's page: the picture, a gradient that darkens its top and
 * bottom, and the artist's name and facts at the lower edge. The hook for the cover height is
 * shared with the page that scrolls over it, so both derive from the same base height and safe
 * area inset. The cover itself is taller than the hook's result by the overlap.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FillingPicture } from '#/design/components/FillingPicture';
import { Text } from '#/design/components/Text';
import { VerifyIcon } from '#/design/icons/VerifyIcon';
import { fontFamily, palette, spacing } from '#/design/tokens';
import type { ArtistProfileView } from '../artistProfileView';

/**
 * Height of the picture area without the top inset, which is added on each device.
 */
const COVER_BASE_HEIGHT = 313;

/** The page's rounded top lies over so much of the cover. */
const COVER_OVERLAP = 24;

/** Where the page begins that is scrolled over the cover. */
export const useCoverHeight = () => COVER_BASE_HEIGHT + useSafeAreaInsets().top - COVER_OVERLAP;

/**
 * Handle and location are compared with the empty string, so that is how a missing one must
 * arrive. The location sits inside the handle's line and therefore shows only when there is a
 * handle too.
 */
type CoverHeaderProps = Pick<ArtistProfileView, 'name' | 'handle' | 'location' | 'avatar'>;

/** The artist's picture up to the top edge, and who it is. It stays where it is while the page slides over it. */
export function CoverHeader({ name, handle, location, avatar }: CoverHeaderProps) {
  // Puts back the overlap that the hook takes off, so the picture continues behind the page's
  // rounded corners. With a top inset of 47 the page begins at 313 + 47 - 24 = 336, and the cover
  // is 360 high.
  const height = useCoverHeight() + COVER_OVERLAP;
  return (
    <View style={[styles.cover, { height }]}>
      <FillingPicture source={avatar} />
      <LinearGradient
        colors={[palette.blackAlpha30, palette.transparent, palette.blackAlpha85]}
        locations={[0, 0.4, 1]}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.identity}>
        <Text variant="h1" role="heading" color={palette.white100} numberOfLines={2} adjustsFontSizeToFit>
          {name}
        </Text>
        {handle !== '' && (
          <View style={styles.line}>
            <Text color={palette.white100} style={styles.fact}>
              {handle}
            </Text>
            <VerifyIcon width={18} height={18} />
            {location !== '' && (
              <Text color={palette.white100} numberOfLines={1} style={[styles.fact, styles.location]}>
                {`• ${location}`}
              </Text>
            )}
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The cover takes no touches, so it cannot get in the way of gestures meant for the page. A long
 * location shrinks and is cut to one line.
 */
const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    justifyContent: 'flex-end',
    backgroundColor: palette.black900,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  identity: { gap: spacing.s1, paddingHorizontal: spacing.s6, paddingBottom: spacing.s9 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s1_5 },
  fact: { fontFamily: fontFamily.semiBold },
  location: { flexShrink: 1 },
});
