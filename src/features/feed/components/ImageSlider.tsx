import { useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { extractImageKey, type ImageSource } from '#/core/images/imageSource';
import { PageDots } from '#/design/components/PageDots';
import type { Size } from '#/design/components/Picture';
import { spacing } from '#/design/tokens';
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
      <PageDots count={images.length} page={page} style={styles.dots} />
    </View>
  );
}

const styles = StyleSheet.create({ dots: { bottom: spacing.s3 } });
