import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '#/core/images/imageSource';
import { ZoomableFeedImage } from '../zoom/ZoomableFeedImage';
import { FeedPicture } from './FeedPicture';

/** A photo that nothing is cut from. Where it doesn't reach its parent's edges, its own colours go on. */
export function WholePicture({ source }: { source: ImageSource }) {
  return (
    <>
      <View style={styles.surroundings}>
        <FeedPicture source={source} blurRadius={20} />
      </View>
      <ZoomableFeedImage source={source} contentFit="contain" />
    </>
  );
}

const styles = StyleSheet.create({
  surroundings: { position: 'absolute', inset: 0, overflow: 'hidden' },
});
