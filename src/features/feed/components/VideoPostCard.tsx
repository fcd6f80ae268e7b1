import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { ACCESSIBILITY_ROLE } from '#/core/constants/accessibility';
import { useHaptics } from '#/core/haptics/useHaptics';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { palette } from '#/design/tokens';
import type { FeedVideoPost } from '#/features/catalogue/feedPosts/records';
import { PlaySign } from '#/features/playback/videos/PlaySign';
import { VideoInCard } from '#/features/playback/videos/VideoInCard';
import { useIsActiveCard } from '../activeCard';
import type { FeedCardActions } from '../cardActions';
import { FeedVideoCarousel } from './FeedVideoCarousel';
import { MediaCard } from './MediaCard';

/** Plays by itself while it is the active card; the others show their cover. */
export function VideoPostCard({ post, actions }: { post: FeedVideoPost; actions: FeedCardActions }) {
  const t = useTranslation('Feed');
  const { lightImpact } = useHaptics();
  // By the post, because lists hand a card on to another one.
  const [unfoldedId, setUnfoldedId] = useState<string | null>(null);
  const isUnfolded = unfoldedId === post.id;
  const isActive = useIsActiveCard(post.id);
  const { cover, title, videoUrl } = post.video;
  const isMoving = isActive && videoUrl !== '';
  const hasPages = (post.videos?.length ?? 0) > 1;

  const open = () => {
    lightImpact();
    actions.openVideo(post);
  };

  return (
    <MediaCard
      post={post}
      background={cover}
      video={
        hasPages ? (
          // By the post: the next one begins on its first page.
          <FeedVideoCarousel key={post.id} post={post} actions={actions} />
        ) : (
          isMoving && <VideoInCard videoId={post.id} url={videoUrl} />
        )
      }
      actions={actions}
    >
      {!hasPages && !post.isGoingUp && (
        <Pressable
          accessibilityRole={ACCESSIBILITY_ROLE.BUTTON}
          accessibilityLabel={t('accessibility.openVideoPlayer')}
          onPress={open}
          style={styles.stage}
        >
          {!isMoving && <PlaySign />}
        </Pressable>
      )}
      <Text
        variant="pSemiBold"
        color={palette.white100}
        {...(!post.isGoingUp && { role: 'button', onPress: open })}
      >
        {title}
      </Text>
      {post.content !== '' && (
        <Text
          role="button"
          aria-expanded={isUnfolded}
          color={palette.white100}
          numberOfLines={isUnfolded ? undefined : 2}
          onPress={() => setUnfoldedId(isUnfolded ? null : post.id)}
        >
          {post.content}
        </Text>
      )}
    </MediaCard>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
