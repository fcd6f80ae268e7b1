import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import type { ImageSource } from '#/core/images/imageSource';
import { Picture, type Size } from '#/design/components/Picture';
import { ownPinch } from '#/platform/ownPinch';
import { type Pinch, readPinch } from './pinch';
import { DOUBLE_TAPPED, isZoomed, pan, pinch, WHOLE, type Zoom } from './zoom';

interface ZoomableImageSlideProps {
  source: ImageSource;
  /** Read aloud for the picture. */
  label?: string;
  frame: Size;
  /** While it is zoomed, one finger moves the picture, not the pages. */
  onZoomChange: (isZoomed: boolean) => void;
}

interface Gesture {
  from: Zoom;
  x: number;
  y: number;
  /** Of two fingers. */
  pinch: Pinch | null;
  /** It has moved too far to be a tap. */
  hasMoved: boolean;
}

const DOUBLE_TAP_MS = 280;
const TAP_SLOP = 6;
const SPRING = { damping: 20, stiffness: 200, mass: 0.6 };

export function ZoomableImageSlide({ source, label, frame, onZoomChange }: ZoomableImageSlideProps) {
  const zoom = useRef(WHOLE);
  const gesture = useRef<Gesture | null>(null);
  const lastTap = useRef(0);
  const picture = useRef<Size>(frame);

  const [scale, x, y] = [useSharedValue(1), useSharedValue(0), useSharedValue(0)];
  const zoomed = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  const change = (next: Zoom, isAnimated: boolean) => {
    const move = (value: number) => (isAnimated ? withSpring(value, SPRING) : value);
    scale.set(move(next.scale));
    x.set(move(next.x));
    y.set(move(next.y));
    if (isZoomed(next) !== isZoomed(zoom.current)) onZoomChange(isZoomed(next));
    zoom.current = next;
  };

  const tap = () => {
    const isSecond = Date.now() - lastTap.current <= DOUBLE_TAP_MS;
    lastTap.current = isSecond ? 0 : Date.now();
    if (isSecond) change(isZoomed(zoom.current) ? WHOLE : DOUBLE_TAPPED, true);
  };

  const isOwn = ({ nativeEvent }: GestureResponderEvent) =>
    nativeEvent.touches.length > 1 || isZoomed(zoom.current);

  const follow = ({ nativeEvent: { touches, pageX, pageY } }: GestureResponderEvent) => {
    const now = readPinch(touches);
    const { current } = gesture;
    // With each finger that comes or goes a new movement begins.
    if (!current || (now === null) !== (current.pinch === null)) {
      gesture.current = {
        from: zoom.current,
        x: pageX,
        y: pageY,
        pinch: now,
        hasMoved: now !== null || current !== null,
      };
      return;
    }
    const [dx, dy] = [pageX - current.x, pageY - current.y];
    if (Math.max(Math.abs(dx), Math.abs(dy)) >= TAP_SLOP) current.hasMoved = true;
    if (now && current.pinch) {
      const factor = now.distance / current.pinch.distance;
      change(pinch(current.from, factor, picture.current, frame), false);
    } else if (isZoomed(current.from)) {
      change(pan(current.from, dx, dy, picture.current, frame), false);
    }
  };

  const begin = (event: GestureResponderEvent) => {
    gesture.current = null;
    follow(event);
  };

  const release = () => {
    const isTap = gesture.current?.hasMoved === false;
    gesture.current = null;
    if (isTap) tap();
    else if (!isZoomed(zoom.current)) change(WHOLE, true);
  };

  return (
    <View
      onStartShouldSetResponderCapture={isOwn}
      onMoveShouldSetResponderCapture={isOwn}
      onResponderGrant={(event) => {
        begin(event);
        // The pages stand still.
        return true;
      }}
      onResponderMove={follow}
      onResponderRelease={release}
      onResponderTerminationRequest={() => false}
      style={[frame, styles.page, ownPinch]}
    >
      {/* A single finger on the whole picture, which the pages may take away. Each touch is counted here or above. */}
      <View
        // In a browser the first click would end with the focus leaving what is around it.
        tabIndex={-1}
        onStartShouldSetResponder={() => true}
        onResponderGrant={begin}
        onResponderMove={follow}
        onResponderRelease={release}
        style={StyleSheet.absoluteFill}
      >
        <Animated.View testID="zoomable-picture" style={[StyleSheet.absoluteFill, zoomed]}>
          <Picture
            source={source}
            contentFit="contain"
            accessibilityLabel={label}
            onLoad={(size) => {
              picture.current = size;
            }}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      </View>
    </View>
  );
}

// A double click that selected the picture would end there.
const styles = StyleSheet.create({ page: { overflow: 'hidden', userSelect: 'none' } });
