/*
 * Draws a feed picture and lets two fingers move an enlarged copy of it, which the overlay draws
 * above the rest of the window. A grant calls lift, which notes the starting pinch and measures
 * the view. Each move calls follow, which compares the fingers with that start and sets the shared
 * transform. The held ref links these steps: null means no pinch, and a pinch without a frame
 * isn't on show yet.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { FillingPicture, type FillingPictureProps } from '#/design/components/FillingPicture';
import type { Size } from '#/design/components/Picture';
import {
  getPinchTransform,
  isOnPicture,
  type Pinch,
  readPinch,
  UNPINCHED,
} from '#/features/media/imageZoom/pinch';
import { measureView, type ViewFrame } from '#/platform/measureView';
import { ownPinch } from '#/platform/ownPinch';
import { useFeedImageZoomOverlay } from './FeedImageZoomProvider';

type ZoomableFeedImageProps = Pick<FillingPictureProps, 'source' | 'blurRadius' | 'contentFit' | 'onLoad'>;

/** Two fingers lift the picture out of its card. As soon as one of them leaves, it is back in its place. */
export function ZoomableFeedImage(props: ZoomableFeedImageProps) {
  const { source, contentFit, onLoad } = props;
  const overlay = useFeedImageZoomOverlay();
  const view = useRef<View>(null);
  // Filled when the picture has loaded. Until then lift returns early, so a pinch on a picture
  // that is still loading lifts nothing.
  const ownSize = useRef<Size | null>(null);
  const held = useRef<{ start: Pinch; frame?: ViewFrame } | null>(null);
  const [isLifted, setIsLifted] = useState(false);

  // One finger is left to the lists around the picture. Outside the provider the overlay is null
  // and no touch is claimed at all.
  const isPinch = ({ nativeEvent }: GestureResponderEvent) =>
    overlay !== null && nativeEvent.touches.length > 1;

  const lift = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
    const start = readPinch(touches);
    const size = ownSize.current;
    if (!start || !size) return;
    // This object also identifies the pinch. The measuring callback compares it with held.current,
    // so a late answer for an earlier pinch is dropped even when a new one has begun.
    const pinch: typeof held.current = { start };
    held.current = pinch;
    measureView(view.current, (frame) => {
      // The fingers may have left again before the answer came.
      if (held.current !== pinch) return;
      // With contain, the view can have empty bands beside the picture. One finger on the picture
      // is enough. With none on it the frame stays unset, and follow then moves nothing.
      if (contentFit === 'contain' && !touches.some((finger) => isOnPicture(finger, frame, size))) return;
      pinch.frame = frame;
      // The original is hidden only when the copy reports that it has loaded, so the card doesn't
      // go blank in between. Replacing onLoad also keeps the copy from calling the caller's own
      // handler.
      overlay?.show({ frame, picture: { ...props, onLoad: () => setIsLifted(true) } });
    });
  };

  const release = () => {
    // The overlay is shared, so a picture that holds no pinch must not clear it: its cleanup could
    // otherwise put down a picture that another card has lifted.
    if (!held.current) return;
    held.current = null;
    overlay?.show(null);
    overlay?.transform.set(UNPINCHED);
    setIsLifted(false);
  };

  const follow = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
    const now = readPinch(touches);
    // This also runs when a finger leaves, because onResponderEnd calls follow, too.
    if (!now) return release();
    const { start, frame } = held.current ?? {};
    if (start && frame) overlay?.transform.set(getPinchTransform(frame, start, now));
  };

  // A picture that goes away or becomes another one can't stay lifted.
  const letGo = useEffectEvent(release);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it belongs to this very picture
  useEffect(() => () => letGo(), [source]);

  return (
    <View
      ref={view}
      collapsable={false}
      onStartShouldSetResponder={isPinch}
      onStartShouldSetResponderCapture={isPinch}
      onMoveShouldSetResponder={isPinch}
      onMoveShouldSetResponderCapture={isPinch}
      onResponderGrant={(event) => {
        lift(event);
        // The lists around it stand still.
        return true;
      }}
      onResponderMove={follow}
      onResponderEnd={follow}
      onResponderTerminationRequest={() => false}
      onResponderTerminate={release}
      style={[StyleSheet.absoluteFill, ownPinch, isLifted && styles.lifted]}
    >
      <FillingPicture
        {...props}
        onLoad={(size) => {
          ownSize.current = size;
          onLoad?.(size);
        }}
      />
    </View>
  );
}

/**
 * Opacity hides the original but leaves it mounted, so it keeps its place and goes on receiving
 * the gesture.
 */
const styles = StyleSheet.create({ lifted: { opacity: 0 } });
