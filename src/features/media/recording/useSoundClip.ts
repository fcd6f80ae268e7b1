import { type AudioPlayer, createAudioPlayer } from 'expo-audio';
import { useEffect, useRef, useState } from 'react';

const AT_REST = { isPlaying: false, position: 0, duration: 0 };
const TOLD_EVERY_MS = 100;

/**
 * Plays a short sound, such as a voice message. The player is made at the first press, and goes with the component.
 * Times are in seconds.
 */
export function useSoundClip(uri: string | null | undefined, onPlay: () => void) {
  const player = useRef<AudioPlayer | null>(null);
  const [state, setState] = useState(AT_REST);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another sound needs another player
  useEffect(
    () => () => {
      player.current?.release();
      player.current = null;
      setState(AT_REST);
    },
    [uri],
  );

  const open = (source: string) => {
    const opened = createAudioPlayer(source, { updateInterval: TOLD_EVERY_MS });
    opened.addListener('playbackStatusUpdate', ({ playing, currentTime, duration, didJustFinish }) => {
      const isOver = didJustFinish || (duration > 0 && currentTime >= duration);
      // A recording that a browser has made doesn't know how long it is.
      const known = Number.isFinite(duration) ? duration : 0;
      setState({ isPlaying: playing && !isOver, position: isOver ? 0 : currentTime, duration: known });
    });
    return opened;
  };

  const pause = () => player.current?.pause();

  const toggle = async () => {
    if (!uri) return;
    if (state.isPlaying) return pause();
    player.current ??= open(uri);
    const current = player.current;
    // After the end, and only then, the position here is 0 while the player stands at the end.
    if (state.position === 0) await current.seekTo(0).catch(() => {});
    onPlay();
    current.play();
  };

  /** Makes the player before the first press, so that it knows how long the sound is. */
  const load = () => {
    if (uri) player.current ??= open(uri);
  };

  const seek = (position: number) => {
    setState((current) => ({ ...current, position }));
    player.current?.seekTo(position).catch(() => {});
  };

  return { ...state, toggle, pause, load, seek };
}
