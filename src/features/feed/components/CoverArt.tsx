import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '#/core/images/imageSource';
import { palette, radius, spacing } from '#/design/tokens';
import { useFeedCardLayout } from '../cardLayout';
import { ZoomableFeedImage } from '../zoom/ZoomableFeedImage';

/** A song's or album's artwork in the middle of its card, with a row of the same width under it. */
export function CoverArt({ source, children }: { source: ImageSource; children: ReactNode }) {
  const { coverSize } = useFeedCardLayout();
  return (
    <View style={styles.stage}>
      <View style={[styles.cover, { width: coverSize, height: coverSize }]}>
        <ZoomableFeedImage source={source} />
      </View>
      <View style={[styles.row, { width: coverSize }]}>{children}</View>
    </View>
  );
}

/** The card's height is fixed: larger names would run into the bar at its foot. */
export const LARGEST_NAME_SCALE = 1.3;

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
});
