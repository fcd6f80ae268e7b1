import { type AudioPlayer, createAudioPlayer } from 'expo-audio';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { useWhenCovered } from '#/core/navigation/inFront';

const AT_REST = { isPlaying: false, position: 0, duration: 0 };
const TOLD_EVERY_MS = 100;

/**
 * Plays a short sound, such as a voice message. Times are in seconds.
 *
 * A player is held only while it is of use: at the end, after a failure and when the app is left it goes, and the next
 * press makes another one for the same place. One that is kept may start by itself later, or never again.
 */
export function useSoundClip(uri: string | null | undefined, onPlay: () => void) {
  const player = useRef<AudioPlayer | null>(null);
  /** From the press until something is heard: a slow connection is no pause. */
  const isStarting = useRef(false);
  const [state, setState] = useState(AT_REST);

  const letGo = () => {
    const held = player.current;
    player.current = null;
    // The package gives the sound back to other apps only for a pause, and counts among its players what isn't removed.
    held?.pause();
    held?.remove();
    held?.release();
  };

  /** Falls silent and keeps the place. */
  const pause = () => {
    if (!player.current) return;
    letGo();
    setState((current) => ({ ...current, isPlaying: false }));
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: another sound needs another player
  useEffect(
    () => () => {
      letGo();
      setState(AT_REST);
    },
    [uri],
  );

  const leaveApp = useEffectEvent(pause);
  useEffect(() => {
    const app = AppState.addEventListener('change', (appState) => {
      if (appState !== 'active') leaveApp();
    });
    return () => app.remove();
  }, []);

  useWhenCovered(pause);

  const open = (source: string) => {
    const opened = createAudioPlayer(source, { updateInterval: TOLD_EVERY_MS });
    player.current = opened;
    if (state.position > 0) opened.seekTo(state.position).catch(() => {});
    opened.addListener('playbackStatusUpdate', ({ playing, currentTime, duration, didJustFinish, error }) => {
      if (player.current !== opened) return;
      if (error) return pause();
      const isOver = didJustFinish || (duration > 0 && currentTime >= duration);
      if (isOver) letGo();
      if (playing) isStarting.current = false;
      setState((current) => ({
        isPlaying: !isOver && (playing || (current.isPlaying && isStarting.current)),
        position: isOver ? 0 : playing ? currentTime : current.position,
        // A recording that a browser has made doesn't know how long it is.
        duration: Number.isFinite(duration) && duration > 0 ? duration : current.duration,
      }));
    });
    return opened;
  };

  const toggle = () => {
    if (!uri) return;
    if (state.isPlaying) {
      player.current?.pause();
      setState((current) => ({ ...current, isPlaying: false }));
      return;
    }
    const current = player.current ?? open(uri);
    isStarting.current = true;
    setState((before) => ({ ...before, isPlaying: true }));
    onPlay();
    current.play();
  };

  /** Makes the player before the first press, so that it knows how long the sound is. */
  const load = () => {
    if (uri && !player.current) open(uri);
  };

  const seek = (position: number) => {
    setState((current) => ({ ...current, position }));
    player.current?.seekTo(position).catch(() => {});
  };

  return { ...state, toggle, pause, load, seek };
}
