import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '#/core/images/imageSource';
import { FillingPicture } from '#/design/components/FillingPicture';
import type { Size } from '#/design/components/Picture';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette } from '#/design/tokens';
import { ZoomableFeedImage } from '../zoom/ZoomableFeedImage';

/** Shows all of a photo. Where it leaves its frame's edges free, its own colours go on, out of focus and darker. */
export function WholePicture({ source, style }: { source: ImageSource; style: StyleProp<ViewStyle> }) {
  const { colors } = useTheme().theme;
  // Widths by heights; 0 until they are known. Most photos have the same few shapes: another like the last draws nothing.
  const [stage, setStage] = useState(0);
  // A recycled card goes by its former picture until the new one has come: nothing is seen of it before.
  const [picture, setPicture] = useState(0);
  const isMeasured = stage > 0 && picture > 0;
  const fills = isMeasured && nearlyFills(picture, stage);

  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => setStage(shapeOf(layout))}
      style={[styles.stage, { backgroundColor: colors.surfaceDisabled }, style]}
    >
      {isMeasured && !fills && (
        <>
          <FillingPicture source={source} blurRadius={40} />
          <View style={styles.shade} />
        </>
      )}
      <ZoomableFeedImage
        source={source}
        contentFit={fills ? 'cover' : 'contain'}
        onLoad={(size) => setPicture(shapeOf(size))}
      />
    </View>
  );
}

const shapeOf = ({ width, height }: Size) => (height > 0 ? width / height : 0);

/** Bands as narrow as a line look like a mistake: a photo that would leave them loses as much at its edges instead. */
const nearlyFills = (picture: number, stage: number) => Math.min(picture / stage, stage / picture) > 0.9;

const styles = StyleSheet.create({
  stage: { overflow: 'hidden' },
  shade: { position: 'absolute', inset: 0, backgroundColor: palette.blackAlpha24 },
});
