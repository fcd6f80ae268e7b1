import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '#/core/images/imageSource';
import { Text } from '#/design/components/Text';
import { palette, radius, spacing } from '#/design/tokens';
import { useFeedCardLayout } from '../cardLayout';
import { ZoomableFeedImage } from '../zoom/ZoomableFeedImage';

interface CoverArtProps {
  source: ImageSource;
  title: string;
  titleLines: number;
  artist: string;
  onArtistPress?: () => void;
  /** Beside the names. */
  children: ReactNode;
}

/** A song's or album's artwork in the middle of its card, with a row of the same width under it. */
export function CoverArt({ source, title, titleLines, artist, onArtistPress, children }: CoverArtProps) {
  const { coverSize } = useFeedCardLayout();
  return (
    <View style={styles.stage}>
      <View style={[styles.cover, { width: coverSize, height: coverSize }]}>
        <ZoomableFeedImage source={source} />
      </View>
      <View style={[styles.row, { width: coverSize }]}>
        <View style={styles.names}>
          <Text
            variant="pSemiBold"
            color={palette.white100}
            numberOfLines={titleLines}
            maxFontSizeMultiplier={LARGEST_NAME_SCALE}
          >
            {title}
          </Text>
          <Text
            role={onArtistPress && 'button'}
            color={palette.white100}
            numberOfLines={1}
            maxFontSizeMultiplier={LARGEST_NAME_SCALE}
            onPress={onArtistPress}
          >
            {artist}
          </Text>
        </View>
        {children}
      </View>
    </View>
  );
}

/** The card's height is fixed: larger names would run into the bar at its foot. */
const LARGEST_NAME_SCALE = 1.3;

const styles = StyleSheet.create({
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.s4 },
  cover: {
    // Under large names.
    flexShrink: 1,
    borderRadius: radius.r6,
    overflow: 'hidden',
    boxShadow: `0 12px 32px ${palette.blackAlpha50}`,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  names: { flex: 1 },
});
