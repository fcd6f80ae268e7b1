/*
 * Shows images over the whole screen in a horizontal pager. FeedImageZoomModal supplies the
 * window, Viewer what is in it. Viewer's page follows the scroll offset and decides which slides
 * are mounted and which dot is lit; a slide reports through onZoomChange, and while it is enlarged
 * the pager stands still. Showing and hiding stay with the caller, who is told through onClose.
 */
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { extractImageKey, type ImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { ScreenStatusBar } from '#/design/components/ScreenStatusBar';
import { Window } from '#/design/components/Window';
import { CloseCross } from '#/design/icons/CloseCross';
import { palette, radius, spacing } from '#/design/tokens';
import { useWindowSize } from '#/platform/windowSize';
import { ZoomableImageSlide } from './ZoomableImageSlide';

interface ViewerProps {
  images: readonly ImageSource[];
  /** Which one is shown first. */
  initialIndex?: number;
  onClose: () => void;
}

/** Pictures on the whole screen, a page each. Two fingers or a double tap make them larger. */
export function FeedImageZoomModal({ visible, ...viewer }: ViewerProps & { visible: boolean }) {
  const t = useTranslation('BrandProfile.applicationDetails');
  return (
    <Window
      visible={visible}
      animationType="fade"
      onRequestClose={viewer.onClose}
      accessibilityLabel={t('attachments')}
    >
      <Viewer {...viewer} />
    </Window>
  );
}

function Viewer({ images, initialIndex = 0, onClose }: ViewerProps) {
  const t = useTranslation('BrandProfile.applicationDetails');
  const { top, bottom } = useSafeAreaInsets();
  // A page is as wide as the window, so width turns a page into an offset and back. With 390, page
  // 2 lies at 780, and an offset of 500 gives 500 / 390 = 1.28, rounded to page 1. Once the width
  // is 844, page 2 has to be scrolled to 1688.
  const { width, height } = useWindowSize();
  const pages = useRef<ScrollView>(null);
  // An index with no image behind it, such as 3 for three images, starts at 0. It is read only
  // when Viewer mounts; a later change of initialIndex doesn't move the page.
  const [page, setPage] = useState(images[initialIndex] ? initialIndex : 0);
  // One flag for all slides: while it is true, the enlarged picture can't be swiped away and its
  // slide unmounted.
  const [isZoomed, setIsZoomed] = useState(false);

  // Every image keeps a View of full width even while its slide isn't mounted, or the offsets
  // would shift. On page 2, counted from 0, slides 1 to 3 are mounted.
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
              <ZoomableImageSlide source={image} frame={{ width, height }} onZoomChange={setIsZoomed} />
            )}
          </View>
        ))}
      </ScrollView>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('rejectedModal.close')}
        hitSlop={spacing.s3}
        onPress={onClose}
        style={[styles.close, { top: Math.max(top + spacing.s3, spacing.s6) }]}
      >
        <CloseCross width={18} height={18} color={palette.white100} />
      </Pressable>
      {images.length > 1 && (
        <View aria-hidden style={[styles.dots, { bottom: Math.max(bottom + spacing.s4, spacing.s6) }]}>
          {images.map((image, index) => (
            <View
              key={extractImageKey(image, index)}
              style={index === page ? styles.activeDot : styles.dot}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The dots take no touches, so a gesture begun on them reaches the picture underneath.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  close: {
    position: 'absolute',
    right: spacing.s5,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: palette.blackAlpha50,
  },
  dots: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: spacing.s2,
    paddingVertical: spacing.s1,
    borderRadius: radius.r5,
    backgroundColor: palette.blackAlpha50,
    pointerEvents: 'none',
  },
  dot: { width: 6, height: 6, borderRadius: radius.full, backgroundColor: palette.whiteAlpha50 },
  activeDot: { width: 8, height: 8, borderRadius: radius.full, backgroundColor: palette.white100 },
});
