/*
 * Shows how far the song is, once as a bare line and once as a line with clocks that can be
 * dragged. Both read the progress store through one hook, which passes its changes on while the
 * app is in front. In the full player a finger's place goes through the scrubber to seekTo, and
 * the place shown is worked out from the finger, a pending seek and the player's own position.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { followApp, isAppInFront } from '#/core/navigation/inFront';
import {
  displayedPlaybackPosition,
  formatPlaybackClock,
  formatRemainingClock,
  progressRatio,
} from '#/core/playback/playbackPosition';
import { Text } from '#/design/components/Text';
import { palette, radius, spacing } from '#/design/tokens';
import { useMiniPlayer, usePlaybackProgress } from '../useMiniPlayer';
import { Fills, ON_DARK, SeekLine } from './SeekLine';
import { useScrubber } from './useScrubber';

/** Behind other apps and the lock, where music plays for hours, nothing is drawn. */
const useShownProgress = () => useSyncExternalStore(followWhileSeen, usePlaybackProgress.getState);

/**
 * Stands outside the components because useSyncExternalStore subscribes anew whenever it gets
 * another function.
 */
function followWhileSeen(tell: () => void): () => void {
  const stopFollowingSong = usePlaybackProgress.subscribe(() => {
    if (isAppInFront()) tell();
  });
  // Changes that came while the app was away were not told. This call makes React read the store
  // again when the app's state changes, so the line catches up even if the song is paused by then.
  const stopFollowingApp = followApp(tell);
  return () => {
    stopFollowingSong();
    stopFollowingApp();
  };
}

/** How far the song is, as a thin line that lets touches through. */
export function PlaybackLine({ isOnLight }: { isOnLight: boolean }) {
  const { position, duration, buffered } = useShownProgress();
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
  const { position: actualPosition, duration, buffered, pendingSeekPosition } = useShownProgress();
  const seekTo = useMiniPlayer((player) => player.seekTo);
  const { dragPosition, scrubbing } = useScrubber(duration, seekTo);
  // Compared with null and not by truth, since 0 is a real place: the very start of the song.
  const isDragging = dragPosition !== null;
  const position = displayedPlaybackPosition({
    isDragging,
    dragPosition,
    pendingSeekPosition,
    actualPosition,
  });

  // A step starts from the place shown, not from the player's own: at 42 seconds, forwards asks
  // for 52 and back for 32. Without a duration there is no onStep.
  return (
    <View style={styles.block}>
      <SeekLine
        label="Track progress"
        played={progressRatio(position, duration)}
        buffered={progressRatio(buffered, duration)}
        scrubbing={scrubbing}
        isDragging={isDragging}
        value={{ now: position, max: duration }}
        onStep={duration > 0 ? (direction) => seekTo(position + direction * STEP_SECONDS) : undefined}
      />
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

const STEP_SECONDS = 10;

/**
 * The type holds it to the keys of ON_DARK, so that Fills can take either set.
 */
const ON_LIGHT: typeof ON_DARK = {
  line: palette.blackAlpha10,
  buffered: palette.blackAlpha24,
  played: palette.black900,
};

const styles = StyleSheet.create({
  line: { height: 4, borderRadius: radius.r2, overflow: 'hidden', pointerEvents: 'none' },
  block: { gap: spacing.s3 },
  clocks: { flexDirection: 'row', justifyContent: 'space-between', pointerEvents: 'none' },
  // Digits of one width: the clocks don't tremble.
  clock: { fontVariant: ['tabular-nums'] },
});
