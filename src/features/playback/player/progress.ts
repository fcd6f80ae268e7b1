import { create } from 'zustand';
import {
  clampSeekSeconds,
  isSeekConfirmed,
  playbackSeconds,
  SEEK_CONFIRM_TIMEOUT_MS,
} from '#/core/playback/playbackPosition';

/** In seconds. On its own: it changes four times a second, and only the progress bars follow it. */
interface PlaybackProgress {
  position: number;
  duration: number;
  buffered: number;
  /** Where the player was sent, until it has arrived there. */
  pendingSeekPosition: number | null;
}

const AT_START: PlaybackProgress = { position: 0, duration: 0, buffered: 0, pendingSeekPosition: null };

export function createPlaybackProgress() {
  const usePlaybackProgress = create<PlaybackProgress>()(() => AT_START);
  let lastReported = 0;
  let patience: ReturnType<typeof setTimeout> | undefined;

  return {
    usePlaybackProgress,

    /** Another song: what was wanted of the last one is forgotten. */
    reset() {
      clearTimeout(patience);
      lastReported = 0;
      usePlaybackProgress.setState(AT_START);
    },

    /** What the player says. Until it has arrived where it was sent, its old place doesn't show. */
    report(reported: { position: number; duration: number; buffered: number }, isRepeated: boolean) {
      const position = playbackSeconds(reported.position);
      const duration = playbackSeconds(reported.duration);
      const buffered = playbackSeconds(reported.buffered);
      const { pendingSeekPosition: target } = usePlaybackProgress.getState();
      lastReported = position;

      // Sent to the end, a song that is repeated is heard from the beginning.
      const hasArrived =
        target === null ||
        isSeekConfirmed(position, target) ||
        (isRepeated && isSeekConfirmed(position + duration, target));
      if (!hasArrived) {
        usePlaybackProgress.setState({ duration, buffered });
        return;
      }
      clearTimeout(patience);
      usePlaybackProgress.setState({ position, duration, buffered, pendingSeekPosition: null });
    },

    /** Shows the place at once and answers with it; null while there is nothing to seek in. */
    beginSeek(seconds: number): number | null {
      const { duration } = usePlaybackProgress.getState();
      if (duration === 0) return null;
      const target = clampSeekSeconds(seconds, duration);
      usePlaybackProgress.setState({ position: target, pendingSeekPosition: target });
      clearTimeout(patience);
      patience = setTimeout(() => {
        usePlaybackProgress.setState({ position: lastReported, pendingSeekPosition: null });
      }, SEEK_CONFIRM_TIMEOUT_MS);
      return target;
    },
  };
}
