import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '#/core/images/imageSource';
import { FillingPicture } from '#/design/components/FillingPicture';
import { palette, spacing } from '#/design/tokens';
import type { FeedPost } from '#/features/catalogue/feedPosts/records';
import { PremiumLockOverlay } from '#/features/payments/subscriptions/components/PremiumLockOverlay';
import { usePremiumLock } from '#/features/payments/subscriptions/premiumLock';
import type { FeedCardActions } from '../cardActions';
import { useFeedCardLayout } from '../cardLayout';
import { FeedActionBar } from './FeedActionBar';
import { FeedCard } from './FeedCard';
import { FeedCardHeader } from './FeedCardHeader';

interface MediaCardProps {
  post: FeedPost;
  /** Fills the whole card, behind everything. */
  background: ImageSource;
  blurRadius?: number;
  /** Covers the background, when the viewer may see it. */
  video?: ReactNode;
  actions: FeedCardActions;
  /** Stands over the background, from the header down. Left out while the post is locked for the viewer. */
  children: ReactNode;
}

/** A card that is one picture, for every kind of post but photos and texts. */
export function MediaCard({ post, background, blurRadius = 0, video, actions, children }: MediaCardProps) {
  const { cardHeight } = useFeedCardLayout();
  const isLocked = usePremiumLock(post);
  // The lock stands in the middle.
  const middle = isLocked ? palette.blackAlpha50 : palette.blackAlpha10;

  return (
    <FeedCard post={post} height={cardHeight}>
      <FillingPicture source={background} blurRadius={isLocked ? PREMIUM_MEDIA_BLUR_RADIUS : blurRadius} />
      {!isLocked && video}
      <LinearGradient
        colors={[palette.blackAlpha50, middle, middle, palette.blackAlpha65]}
        locations={[0, 0.25, 0.5, 1]}
        style={styles.shade}
      />
      <FeedCardHeader post={post} onMedia actions={actions} />
      {isLocked ? (
        <PremiumLockOverlay onSubscribe={() => actions.subscribe(post.author)} />
      ) : (
        <>
          <View style={styles.content}>{children}</View>
          {!post.isGoingUp && <FeedActionBar post={post} onMedia actions={actions} />}
        </>
      )}
    </FeedCard>
  );
}

export const PREMIUM_MEDIA_BLUR_RADIUS = 15;

const styles = StyleSheet.create({
  // White text must be readable on any picture.
  shade: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  content: {
    flex: 1,
    justifyContent: 'flex-end',
    padding: spacing.s4,
    paddingTop: 0,
    pointerEvents: 'box-none',
  },
});
