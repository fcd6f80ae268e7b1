import { useEffect, useEffectEvent, useState } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { useWhenCovered } from '#/core/navigation/inFront';
import { notifyPlaybackStarted } from '#/features/playback/audioFocus';
import { createVideoPlayer, type VideoPlayer } from '#/platform/videoPlayer';
import { type ClipRange, WHOLE_VIDEO } from './clipRange';

const TIME_EVERY_SECONDS = 0.2;
/** The player's clock is only read now and then: so close to the end, it is there. */
const END_TOLERANCE = 0.05;

/** Plays the kept part of a video once, then rests at its start. `knownDuration` counts until the player tells its own. */
export function useClipPreview(uri: string | undefined, knownDuration: number) {
  const [player, setPlayer] = useState<VideoPlayer | null>(null);
  const [ownDuration, setOwnDuration] = useState(0);
  const duration = ownDuration || knownDuration;
  const [isPlaying, setIsPlaying] = useState(false);
  const [range, setRange] = useState<ClipRange>(WHOLE_VIDEO);
  const startSeconds = range.start * duration;
  const lastSeconds = range.end * duration - END_TOLERANCE;

  const report = useEffectEvent((seconds: number) => {
    if (Number.isFinite(seconds) && seconds > 0) setOwnDuration(seconds);
  });
  const rest = useEffectEvent((made: VideoPlayer) => {
    made.pause();
    made.currentTime = startSeconds;
  });
  const isPastEnd = useEffectEvent((seconds: number) => duration > 0 && seconds >= lastSeconds);

  useEffect(() => {
    if (!uri) return;
    const made = createVideoPlayer();
    made.timeUpdateEventInterval = TIME_EVERY_SECONDS;
    made.addListener('statusChange', () => report(made.duration));
    made.addListener('playingChange', (event) => setIsPlaying(event.isPlaying));
    made.addListener('timeUpdate', ({ currentTime }) => {
      if (made.playing && isPastEnd(currentTime)) rest(made);
    });
    made.addListener('playToEnd', () => rest(made));
    made.replaceAsync({ uri }).catch((error: unknown) => {
      console.warn('A video could not be shown', messageOf(error));
    });
    setPlayer(made);
    return () => {
      setPlayer(null);
      made.release();
    };
  }, [uri]);

  useWhenCovered(() => player?.pause());

  return {
    player,
    duration,
    isPlaying,
    range,
    /** Shows the moment at which the moved handle lies. */
    changeRange(changed: ClipRange, handle: keyof ClipRange) {
      setRange(changed);
      if (player) player.currentTime = changed[handle] * duration;
    },
    pause: () => player?.pause(),
    toggle() {
      if (!player) return;
      if (player.playing) return player.pause();
      if (player.currentTime < startSeconds || player.currentTime >= lastSeconds) {
        player.currentTime = startSeconds;
      }
      notifyPlaybackStarted('video');
      player.play();
    },
  };
}
