import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsInFront } from '#/core/navigation/inFront';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { ScreenStatusBar } from '#/design/components/ScreenStatusBar';
import { Text } from '#/design/components/Text';
import { Window } from '#/design/components/Window';
import { ArrowLeft } from '#/design/icons/ArrowLeft';
import { palette, spacing } from '#/design/tokens';
import type { FeedVideoPost } from '#/features/catalogue/feedPosts/records';
import { VideoPager } from './VideoPager';

interface FeedVideoFullscreenViewerProps {
  post: FeedVideoPost;
  firstPage: number;
  onClose: () => void;
}

/** The videos of one post on the whole screen, for those that the large player can't ask the server for. */
export function FeedVideoFullscreenViewer({ post, firstPage, onClose }: FeedVideoFullscreenViewerProps) {
  const t = useTranslation('Feed.accessibility');
  const { top } = useSafeAreaInsets();
  const [page, setPage] = useState(firstPage);
  const isInFront = useIsInFront();
  const clips = post.videos ?? [];
  const title = clips[page]?.title;

  return (
    <Window animationType="fade" onRequestClose={onClose} accessibilityLabel={title}>
      <ScreenStatusBar barStyle="light-content" />
      <View style={styles.window}>
        <VideoPager
          postId={post.id}
          clips={clips}
          firstPage={firstPage}
          isPlaying={isInFront}
          contentFit="contain"
          onPageChange={setPage}
        />
        <View style={[styles.header, { paddingTop: Math.max(top, spacing.s3) }]}>
          <IconButton
            Icon={ArrowLeft}
            label={t('closeVideoPlayer')}
            size={24}
            color={palette.white100}
            onPress={onClose}
          />
          <View style={styles.names}>
            <Text variant="pSemiBold" color={palette.white100} numberOfLines={1}>
              {post.author.name}
            </Text>
            {title ? (
              <Text variant="p2" color={palette.whiteAlpha82} numberOfLines={1}>
                {title}
              </Text>
            ) : null}
          </View>
        </View>
      </View>
    </Window>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: palette.black900 },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s4,
    backgroundColor: palette.blackAlpha50,
  },
  names: { flex: 1 },
});
