import { useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { extractImageKey, type ImageSource } from '#/core/images/imageSource';
import type { Size } from '#/design/components/Picture';
import { palette, radius, spacing } from '#/design/tokens';
import { WholePicture } from './WholePicture';

/** Pages of pictures, each shown whole, with a dot for each. Fills its parent. */
export function ImageSlider({ images }: { images: readonly ImageSource[] }) {
  const [page, setPage] = useState(0);
  const [size, setSize] = useState<Size>({ width: 0, height: 0 });
  const fit = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setSize({ width: layout.width, height: layout.height });

  return (
    <View style={StyleSheet.absoluteFill} onLayout={fit}>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / size.width))}
      >
        {images.map((image, index) => (
          <View key={extractImageKey(image, index)} style={size}>
            {/* The neighbours load before the finger gets there; the others wait. */}
            {Math.abs(index - page) <= 1 && <WholePicture source={image} style={StyleSheet.absoluteFill} />}
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {images.map((image, index) => (
          <View key={extractImageKey(image, index)} style={index === page ? styles.activeDot : styles.dot} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    bottom: spacing.s3,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: spacing.s2,
    paddingVertical: spacing.s1,
    borderRadius: radius.r5,
    backgroundColor: palette.blackAlpha30,
    pointerEvents: 'none',
  },
  dot: { width: 6, height: 6, borderRadius: radius.full, backgroundColor: palette.whiteAlpha50 },
  activeDot: { width: 8, height: 8, borderRadius: radius.full, backgroundColor: palette.white100 },
});
