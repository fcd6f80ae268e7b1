import { useRef, useState } from 'react';
import { type LayoutChangeEvent, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { ACCESSIBILITY_ROLE } from '#/core/constants/accessibility';
import { useTranslation } from '#/core/texts/I18nProvider';
import { FillingPicture } from '#/design/components/FillingPicture';
import type { Size } from '#/design/components/Picture';
import type { FeedVideoClip } from '#/features/catalogue/feedPosts/records';
import { VideoInCard } from '#/features/playback/videos/VideoInCard';

interface VideoPagerProps {
  postId: string;
  clips: readonly FeedVideoClip[];
  /** Where it begins. */
  firstPage?: number;
  /** Whether the page on show plays. The others show their covers. */
  isPlaying: boolean;
  contentFit: 'cover' | 'contain';
  onPageChange?: (page: number) => void;
  /** Without it, pages can't be pressed. */
  onPress?: (page: number) => void;
}

/** The videos of one post, side by side. Fills its parent. */
export function VideoPager({
  postId,
  clips,
  firstPage = 0,
  isPlaying,
  contentFit,
  onPageChange,
  onPress,
}: VideoPagerProps) {
  const t = useTranslation('Feed.accessibility');
  const pages = useRef<ScrollView>(null);
  const [page, setPage] = useState(firstPage);
  const [size, setSize] = useState<Size>({ width: 0, height: 0 });

  const fit = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setSize({ width: layout.width, height: layout.height });
  const turnTo = (next: number) => {
    if (next === page || !clips[next]) return;
    setPage(next);
    onPageChange?.(next);
  };

  return (
    <View style={StyleSheet.absoluteFill} onLayout={fit}>
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onContentSizeChange={() => pages.current?.scrollTo({ x: page * size.width, animated: false })}
        onScroll={({ nativeEvent }) => turnTo(Math.round(nativeEvent.contentOffset.x / size.width))}
      >
        {clips.map(({ id, cover, videoUrl }, index) => (
          <Pressable
            key={id ?? index}
            accessibilityRole={ACCESSIBILITY_ROLE.BUTTON}
            accessibilityLabel={t('openVideoPlayer')}
            disabled={!onPress}
            onPress={() => onPress?.(index)}
            style={[size, styles.page]}
          >
            <FillingPicture source={cover} contentFit={contentFit} />
            {isPlaying && index === page && videoUrl !== '' && (
              <VideoInCard videoId={id ?? postId} url={videoUrl} contentFit={contentFit} />
            )}
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { overflow: 'hidden' } });
