import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { percentWidth } from '#/core/playback/playbackPosition';
import { adjustable } from '#/design/adjustable';
import { palette, radius } from '#/design/tokens';

interface SeekLineProps {
  label: string;
  /** From 0 to 1, as `buffered`. */
  played: number;
  buffered: number;
  /** Both from `useScrubber`. */
  scrubbing: ViewProps;
  isDragging: boolean;
  /** What a screen reader tells. */
  value: { now: number; max: number };
  /** A step for who can't drag: forwards is 1, back is -1. Absent while there is nothing to seek in. */
  onStep: ((direction: 1 | -1) => void) | undefined;
  /** Over a picture it takes less away. */
  isThin?: boolean;
}

/** How far a song or video is, on a dark ground, with a thumb that a finger can take elsewhere. */
export function SeekLine({
  label,
  played,
  buffered,
  scrubbing,
  isDragging,
  value: { now, max },
  onStep,
  isThin = false,
}: SeekLineProps) {
  const thumbSize = isThin ? 12 : 17;
  return (
    <View
      {...scrubbing}
      {...adjustable(onStep)}
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={Math.round(max)}
      aria-valuenow={Math.round(now)}
      style={styles.touchTrack}
    >
      <View style={[styles.rail, isThin && styles.thinRail]}>
        <Fills played={played} buffered={isDragging ? 0 : buffered} colors={ON_DARK} isStill={isDragging} />
      </View>
      <Animated.View
        style={[
          styles.thumb,
          { width: thumbSize, height: thumbSize, marginLeft: -thumbSize / 2, left: percentWidth(played) },
          !isDragging && gliding('left'),
        ]}
      />
    </View>
  );
}

interface FillsProps {
  /** From 0 to 1, as `buffered`. */
  played: number;
  buffered: number;
  colors: typeof ON_DARK;
  /** Follows the finger without delay. */
  isStill?: boolean;
}

export function Fills({ played, buffered, colors, isStill = false }: FillsProps) {
  const loaded = { backgroundColor: colors.buffered, width: percentWidth(Math.max(played, buffered)) };
  const heard = { backgroundColor: colors.played, width: percentWidth(played) };
  return (
    <>
      <View style={[styles.fill, loaded]} />
      <Animated.View style={[styles.fill, heard, !isStill && gliding('width')]} />
    </>
  );
}

/** The player tells its place four times a second: in between, the line moves on. */
const gliding = (property: 'width' | 'left') => ({
  transitionProperty: property,
  transitionDuration: 250,
  transitionTimingFunction: 'linear' as const,
});

export const ON_DARK = {
  line: palette.whiteAlpha10 as string,
  buffered: palette.whiteAlpha22 as string,
  played: palette.white100 as string,
};

const styles = StyleSheet.create({
  touchTrack: { height: 28, justifyContent: 'center' },
  rail: {
    height: 5,
    borderRadius: radius.full,
    backgroundColor: palette.black600,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  thinRail: { height: 3 },
  fill: { position: 'absolute', left: 0, top: 0, bottom: 0 },
  thumb: {
    position: 'absolute',
    borderRadius: radius.full,
    backgroundColor: palette.white100,
    pointerEvents: 'none',
  },
});
