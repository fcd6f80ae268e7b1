import { createContext, type ReactNode, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { FillingPicture, type FillingPictureProps } from '#/design/components/FillingPicture';
import { type PinchTransform, UNPINCHED } from '#/features/media/imageZoom/pinch';
import type { ViewFrame } from '#/platform/measureView';

/** A picture while two fingers hold it. */
interface LiftedPicture {
  picture: FillingPictureProps;
  /** Where it lies in its card. */
  frame: ViewFrame;
}

interface ZoomLayer {
  show: (lifted: LiftedPicture | null) => void;
  /** Of the lifted picture. Setting it draws no component again. */
  transform: SharedValue<PinchTransform>;
}

const ZoomLayerContext = createContext<ZoomLayer | null>(null);

/** Null outside the provider. */
export function useFeedImageZoomOverlay(): ZoomLayer | null {
  return useContext(ZoomLayerContext);
}

/** Draws a pinched feed image over the whole window, above everything inside this provider. */
export function FeedImageZoomProvider({ children }: { children: ReactNode }) {
  const [lifted, show] = useState<LiftedPicture | null>(null);
  const transform = useSharedValue(UNPINCHED);
  const pinched = useAnimatedStyle(() => {
    const { scale, translateX, translateY } = transform.get();
    return { transform: [{ translateX }, { translateY }, { scale }] };
  });

  return (
    <ZoomLayerContext value={{ show, transform }}>
      {children}
      {lifted && (
        <View aria-hidden style={styles.layer}>
          <Animated.View style={[styles.picture, placeOf(lifted.frame), pinched]}>
            <FillingPicture {...lifted.picture} fadeMs={0} />
          </Animated.View>
        </View>
      )}
    </ZoomLayerContext>
  );
}

const placeOf = ({ x, y, width, height }: ViewFrame) => ({ left: x, top: y, width, height });

/** Above the tab bar, the player's bar, sheets and notices. */
const TOP_LAYER = 1001;

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: TOP_LAYER, elevation: TOP_LAYER, pointerEvents: 'none' },
  picture: { position: 'absolute' },
});
