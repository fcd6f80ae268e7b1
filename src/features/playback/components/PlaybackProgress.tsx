import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ACCESSIBILITY_ROLE } from '#/core/constants/accessibility';
import {
  displayedPlaybackPosition,
  formatPlaybackClock,
  formatRemainingClock,
  percentWidth,
  progressRatio,
} from '#/core/playback/playbackPosition';
import { Text } from '#/design/components/Text';
import { palette, radius, spacing } from '#/design/tokens';
import { useMiniPlayer, usePlaybackProgress } from '../useMiniPlayer';
import { useScrubber } from './useScrubber';

/** How far the song is, as a thin line that lets touches through. */
export function PlaybackLine({ isOnLight }: { isOnLight: boolean }) {
  const { position, duration, buffered } = usePlaybackProgress();
  const colors = isOnLight ? ON_LIGHT : ON_DARK;
  const played = progressRatio(position, duration);
  return (
    <View style={[styles.line, { backgroundColor: colors.line }]}>
      <Fills played={played} buffered={progressRatio(buffered, duration)} colors={colors} />
    </View>
  );
}

/** The same on the full player's dark ground, with the clocks. A finger can send the song elsewhere. */
export function PlaybackProgress() {
  const { position: actualPosition, duration, buffered, pendingSeekPosition } = usePlaybackProgress();
  const seekTo = useMiniPlayer((player) => player.seekTo);
  const { dragPosition, scrubbing } = useScrubber(duration, seekTo);
  const isDragging = dragPosition !== null;
  const position = displayedPlaybackPosition({
    isDragging,
    dragPosition,
    pendingSeekPosition,
    actualPosition,
  });
  const played = progressRatio(position, duration);
  const canSeek = duration > 0;

  return (
    <View style={styles.block}>
      <View
        {...scrubbing}
        accessible
        accessibilityLabel="Track progress"
        accessibilityRole={canSeek ? ACCESSIBILITY_ROLE.ADJUSTABLE : undefined}
        accessibilityValue={{ min: 0, max: Math.round(duration), now: Math.round(position) }}
        accessibilityActions={canSeek ? [{ name: 'increment' }, { name: 'decrement' }] : undefined}
        onAccessibilityAction={({ nativeEvent }) =>
          seekTo(position + (nativeEvent.actionName === 'increment' ? STEP_SECONDS : -STEP_SECONDS))
        }
        style={styles.touchTrack}
      >
        <View style={styles.rail}>
          <Fills
            played={played}
            buffered={isDragging ? 0 : progressRatio(buffered, duration)}
            colors={ON_DARK}
            isStill={isDragging}
          />
        </View>
        <Animated.View
          style={[styles.thumb, { left: percentWidth(played) }, !isDragging && gliding('left')]}
        />
      </View>
      <View style={styles.clocks}>
        <Text variant="p2" color={palette.white100} style={styles.clock}>
          {formatPlaybackClock(position)}
        </Text>
        <Text variant="p2" color={palette.white100} style={styles.clock}>
          {formatRemainingClock(position, duration)}
        </Text>
      </View>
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

function Fills({ played, buffered, colors, isStill = false }: FillsProps) {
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

const STEP_SECONDS = 10;

const ON_DARK = {
  line: palette.whiteAlpha10 as string,
  buffered: palette.whiteAlpha22 as string,
  played: palette.white100 as string,
};
const ON_LIGHT: typeof ON_DARK = {
  line: palette.blackAlpha10,
  buffered: palette.blackAlpha24,
  played: palette.black900,
};

const THUMB_SIZE = 17;

const styles = StyleSheet.create({
  line: { height: 4, borderRadius: radius.r2, overflow: 'hidden', pointerEvents: 'none' },
  block: { gap: spacing.s3 },
  touchTrack: { height: 28, justifyContent: 'center' },
  rail: {
    height: 5,
    borderRadius: radius.full,
    backgroundColor: palette.black600,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  fill: { position: 'absolute', left: 0, top: 0, bottom: 0 },
  thumb: {
    position: 'absolute',
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    marginLeft: -THUMB_SIZE / 2,
    borderRadius: radius.full,
    backgroundColor: palette.white100,
    pointerEvents: 'none',
  },
  clocks: { flexDirection: 'row', justifyContent: 'space-between', pointerEvents: 'none' },
  // Digits of one width: the clocks don't tremble.
  clock: { fontVariant: ['tabular-nums'] },
});
