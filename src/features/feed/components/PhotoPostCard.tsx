import { StyleSheet, View } from 'react-native';
import { FillingPicture } from '#/design/components/FillingPicture';
import { Text } from '#/design/components/Text';
import { palette, spacing } from '#/design/tokens';
import type { FeedPhotoPost } from '#/features/catalogue/feedPosts/records';
import { PremiumLockOverlay } from '#/features/payments/subscriptions/components/PremiumLockOverlay';
import { usePremiumLock } from '#/features/payments/subscriptions/premiumLock';
import type { FeedCardActions } from '../cardActions';
import { useFeedCardLayout } from '../cardLayout';
import { FeedActionBar } from './FeedActionBar';
import { FeedCard } from './FeedCard';
import { FeedCardHeader } from './FeedCardHeader';
import { ImageSlider } from './ImageSlider';
import { PREMIUM_MEDIA_BLUR_RADIUS } from './MediaCard';
import { PhotoCaption } from './PhotoCaption';
import { WholePicture } from './WholePicture';

/** Pictures with a caption, or a text alone. */
export function PhotoPostCard({ post, actions }: { post: FeedPhotoPost; actions: FeedCardActions }) {
  const { cardHeight } = useFeedCardLayout();
  const isLocked = usePremiumLock(post);
  const header = <FeedCardHeader post={post} actions={actions} />;
  const text = post.content.trim();
  const { images = [] } = post;
  const [first] = images;

  if (!first) {
    return (
      <FeedCard post={post}>
        {header}
        {!isLocked && (
          <>
            {text !== '' && <Text style={styles.text}>{text}</Text>}
            <FeedActionBar post={post} actions={actions} />
          </>
        )}
      </FeedCard>
    );
  }
  if (isLocked) {
    return (
      <FeedCard post={post} height={cardHeight}>
        {header}
        <View style={styles.stage}>
          <FillingPicture source={first} blurRadius={PREMIUM_MEDIA_BLUR_RADIUS} />
          <View style={styles.shade} />
          <PremiumLockOverlay onSubscribe={() => actions.subscribe(post.author)} />
        </View>
      </FeedCard>
    );
  }
  return (
    <FeedCard post={post} height={cardHeight}>
      {header}
      <View style={styles.content}>
        {images.length > 1 ? (
          <View style={styles.stage}>
            <ImageSlider key={post.id} images={images} />
          </View>
        ) : (
          <WholePicture source={first} style={styles.stage} />
        )}
        {text !== '' && <PhotoCaption text={text} />}
      </View>
      <FeedActionBar post={post} actions={actions} />
    </FeedCard>
  );
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s4 },
  content: { flex: 1 },
  stage: { flex: 1, overflow: 'hidden' },
  shade: { position: 'absolute', inset: 0, backgroundColor: palette.blackAlpha50 },
});
