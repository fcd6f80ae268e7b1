/*
 * Shows pictures in a horizontal scroll view with one page for each, inside a window that
 * `visible` controls. The scroll offset becomes the current page, which drives the dots and
 * decides which slides are mounted. An enlarged slide reports itself through `onZoomChange`, and
 * the pages then stop scrolling so that one finger can move the picture.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { extractImageKey, type ImageSource } from '#/core/images/imageSource';
import { IconButton } from '#/design/components/IconButton';
import { PageDots } from '#/design/components/PageDots';
import { ScreenStatusBar } from '#/design/components/ScreenStatusBar';
import { Window } from '#/design/components/Window';
import { CloseCross } from '#/design/icons/CloseCross';
import { spacing } from '#/design/tokens';
import { useWindowSize } from '#/platform/windowSize';
import { ZoomableImageSlide } from './ZoomableImageSlide';

interface ViewerProps {
  images: readonly ImageSource[];
  /** Which one is shown first. */
  initialIndex?: number;
  /** What the pictures are. */
  label: string;
  closeLabel: string;
  onClose: () => void;
}

/** Pictures on the whole screen, a page each. Two fingers or a double tap make them larger. */
export function FeedImageZoomModal({ visible, ...viewer }: ViewerProps & { visible: boolean }) {
  return (
    <Window
      visible={visible}
      animationType="fade"
      onRequestClose={viewer.onClose}
      accessibilityLabel={viewer.label}
    >
      <Viewer {...viewer} />
    </Window>
  );
}

function Viewer({ images, initialIndex = 0, label, closeLabel, onClose }: ViewerProps) {
  const { top, bottom } = useSafeAreaInsets();
  // A page is as wide as the window, so `width` converts between offset and page: at 400, an
  // offset of 790 rounds from 1.975 to page 2, which lies at 800.
  const { width, height } = useWindowSize();
  // Setting `page` doesn't move the scroll view. `onContentSizeChange` does that through this ref,
  // which is also how the first picture asked for comes into view.
  const pages = useRef<ScrollView>(null);
  // An index without a picture, such as 5 among three, falls back to 0. The value is read on mount
  // only: a later `initialIndex` doesn't turn the page of a mounted viewer.
  const [page, setPage] = useState(images[initialIndex] ? initialIndex : 0);
  const [isZoomed, setIsZoomed] = useState(false);

  return (
    <View style={styles.screen}>
      <ScreenStatusBar barStyle="light-content" />
      <ScrollView
        ref={pages}
        testID="zoomable-pages"
        horizontal
        pagingEnabled
        scrollEnabled={!isZoomed}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        // Also after the phone has been turned.
        onContentSizeChange={() => pages.current?.scrollTo({ x: page * width, animated: false })}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {images.map((image, index) => (
          <View key={extractImageKey(image, index)} style={{ width, height }}>
            {/* The neighbours load before the finger gets there; the others wait. */}
            {Math.abs(index - page) <= 1 && (
              <ZoomableImageSlide
                source={image}
                label={label}
                frame={{ width, height }}
                onZoomChange={setIsZoomed}
              />
            )}
          </View>
        ))}
      </ScrollView>
      <IconButton
        Icon={CloseCross}
        label={closeLabel}
        size={18}
        look="onPicture"
        style={[styles.close, { top: Math.max(top + spacing.s3, spacing.s6) }]}
        onPress={onClose}
      />
      {images.length > 1 && (
        <PageDots
          count={images.length}
          page={page}
          style={{ bottom: Math.max(bottom + spacing.s4, spacing.s6) }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  close: { position: 'absolute', right: spacing.s5 },
});
