import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { extractImageKey, type ImageSource } from '#/core/images/imageSource';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette } from '#/design/tokens';
import { ZoomableFeedImage } from '../zoom/ZoomableFeedImage';
import { FeedPicture, type Size } from './FeedPicture';

/** Shows all of a photo. Where it leaves its parent's edges free, its own colours go on, out of focus and darker. */
export function WholePicture({ source }: { source: ImageSource }) {
  const { colors } = useTheme().theme;
  const [stage, setStage] = useState<Size | null>(null);
  const [loaded, setLoaded] = useState<{ key: string; size: Size } | null>(null);
  // A recycled card still knows its former picture. The same one doesn't load again.
  const key = extractImageKey(source, String(source));
  const size = loaded?.key === key ? loaded.size : null;
  const isMeasured = stage !== null && size !== null;
  const fills = isMeasured && nearlyFills(size, stage);

  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => setStage({ width: layout.width, height: layout.height })}
      style={[styles.stage, { backgroundColor: colors.surfaceDisabled }]}
    >
      {isMeasured && !fills && (
        <>
          <FeedPicture source={source} blurRadius={40} />
          <View style={styles.shade} />
        </>
      )}
      <ZoomableFeedImage
        source={source}
        contentFit={fills ? 'cover' : 'contain'}
        onLoad={(newSize) => setLoaded({ key, size: newSize })}
      />
    </View>
  );
}

/** Narrow bands look like a mistake: a photo that would leave them loses as much at its edges instead. */
function nearlyFills(picture: Size, stage: Size): boolean {
  const ratio = (picture.width * stage.height) / (picture.height * stage.width);
  return Math.min(ratio, 1 / ratio) > 0.85;
}

const styles = StyleSheet.create({
  stage: { position: 'absolute', inset: 0, overflow: 'hidden' },
  shade: { position: 'absolute', inset: 0, backgroundColor: palette.blackAlpha24 },
});
