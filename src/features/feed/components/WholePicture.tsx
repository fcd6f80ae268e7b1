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
  const [stage, setStage] = useState<Size | null>(null);
  // A recycled card goes by its former picture until the new one has come: nothing is seen of it before.
  const [size, setSize] = useState<Size | null>(null);
  const isMeasured = stage !== null && size !== null;
  const fills = isMeasured && nearlyFills(size, stage);

  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => setStage({ width: layout.width, height: layout.height })}
      style={[styles.stage, { backgroundColor: colors.surfaceDisabled }, style]}
    >
      {isMeasured && !fills && (
        <>
          <FillingPicture source={source} blurRadius={40} />
          <View style={styles.shade} />
        </>
      )}
      <ZoomableFeedImage source={source} contentFit={fills ? 'cover' : 'contain'} onLoad={setSize} />
    </View>
  );
}

/** Bands as narrow as a line look like a mistake: a photo that would leave them loses as much at its edges instead. */
function nearlyFills(picture: Size, stage: Size): boolean {
  const ratio = (picture.width * stage.height) / (picture.height * stage.width);
  return Math.min(ratio, 1 / ratio) > 0.9;
}

const styles = StyleSheet.create({
  stage: { overflow: 'hidden' },
  shade: { position: 'absolute', inset: 0, backgroundColor: palette.blackAlpha24 },
});
