/*
 * Shows which part of a video is kept and lets either end be moved by dragging or by accessibility
 * steps. The range belongs to the caller: both ways compute a wanted place, pass it through
 * moveHandle and report the result with onChange, after onGrab has announced the touch. Places are
 * fractions of the duration, turned into pixels with the measured width. While locked, neither way
 * is available.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { formatPlaybackClock } from '#/core/playback/playbackPosition';
import { useTranslation } from '#/core/texts/I18nProvider';
import { adjustable } from '#/design/adjustable';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, stroke } from '#/design/tokens';
import { type ClipRange, moveHandle } from './clipRange';

const HANDLE_WIDTH = 16;
const TRACK_HEIGHT = 48;
const STEP_SECONDS = 1;

interface TrimTrackProps {
  /**
   * Both ends are fractions of the duration from 0 to 1, not seconds.
   */
  range: ClipRange;
  /** In seconds. */
  duration: number;
  isLocked: boolean;
  onGrab: () => void;
  onChange: (range: ClipRange, handle: keyof ClipRange) => void;
}

/** The whole video as a bar, with a handle for each end of the part that is kept. */
export function TrimTrack({ range, duration, isLocked, onGrab, onChange }: TrimTrackProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newVideo');
  const { colors } = useTheme().theme;
  const [width, setWidth] = useState(0);
  // The handle's place when the finger came down, as a fraction.
  const grabbedAt = useRef(0);
  // A handle's left edge can move over the width less the handle itself, so at 1 its right edge
  // meets the track's end. The least value of 1 avoids a division by zero before layout.
  const travel = Math.max(width - HANDLE_WIDTH, 1);
  // Between them, each handle has half of the room: a finger takes the one that it is on.
  const between = (range.end - range.start) * travel - HANDLE_WIDTH;
  // With a travel of 300, a range from 0.5 to 0.6 leaves 30 - 16 = 14 between the handles, so each
  // reaches 7 inwards. When they touch or overlap, this is 0.
  const inwards = Math.max(0, Math.min(HANDLE_WIDTH, between / 2));

  // Outwards a handle can be caught a full handle's width away; inwards the reach shrinks with the
  // gap. The least distance of 0 lets small movements count.
  const drag = (handle: keyof ClipRange) =>
    Gesture.Pan()
      .runOnJS(true)
      .enabled(!isLocked)
      .minDistance(0)
      // A gesture doesn't heed the one of its view.
      .hitSlop({
        vertical: HANDLE_WIDTH,
        left: handle === 'start' ? HANDLE_WIDTH : inwards,
        right: handle === 'end' ? HANDLE_WIDTH : inwards,
      })
      .onBegin(() => {
        // translationX is counted from the start of the gesture. Added to the current range
        // instead, the same movement would count again at each update.
        grabbedAt.current = range[handle];
        onGrab();
      })
      .onUpdate(({ translationX }) => {
        // With a travel of 300, moving 30 to the right adds 0.1, which is 6 seconds of a
        // one-minute video.
        const wanted = grabbedAt.current + translationX / travel;
        onChange(moveHandle(range, handle, wanted, duration), handle);
      });

  // The way without dragging, for assistive technology. A step is one second as a fraction: 1 / 60
  // in a one-minute video. It announces the grab first, as a drag does.
  const step = (handle: keyof ClipRange, direction: 1 | -1) => {
    onGrab();
    onChange(
      moveHandle(range, handle, range[handle] + (direction * STEP_SECONDS) / duration, duration),
      handle,
    );
  };

  // The handles' places are spoken as clock times, since a fraction would mean little to a
  // listener.
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.track, { backgroundColor: colors.control }]}
    >
      <View
        style={[
          styles.kept,
          {
            left: `${range.start * 100}%`,
            width: `${(range.end - range.start) * 100}%`,
            backgroundColor: colors.orangeTint,
          },
        ]}
      />
      {(['start', 'end'] as const).map((handle) => (
        <GestureDetector key={handle} gesture={drag(handle)}>
          <View
            {...adjustable(isLocked ? undefined : (direction) => step(handle, direction))}
            accessibilityLabel={t(`trim.${handle}`)}
            accessibilityValue={{ text: formatPlaybackClock(range[handle] * duration) }}
            collapsable={false}
            style={[styles.handle, { left: range[handle] * travel }]}
          >
            <View style={styles.grip} />
          </View>
        </GestureDetector>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: TRACK_HEIGHT, borderRadius: radius.r4 },
  kept: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    borderTopWidth: stroke.s4,
    borderBottomWidth: stroke.s4,
    borderColor: palette.orange500,
  },
  handle: {
    position: 'absolute',
    top: 0,
    width: HANDLE_WIDTH,
    height: TRACK_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.r1,
    backgroundColor: palette.orange500,
  },
  grip: { width: 2, height: 18, borderRadius: radius.full, backgroundColor: palette.white100 },
});
