import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsInFront } from '#/core/navigation/inFront';
import { useSoundClip } from '#/features/media/recording/useSoundClip';
import { notifyPlaybackStarted, subscribeToPlaybackStarted } from './audioFocus';

interface Turns {
  kind?: 'recording' | 'message';
  /** False while something else lies over it, where nobody could stop it. So it is below another screen. */
  isShown?: boolean;
}

/**
 * For what sounds beside music and videos: it pauses when something else starts, and when it is covered. Answers with
 * how it tells that it starts itself.
 */
export function usePauseForOthers(
  pause: () => void,
  { kind = 'recording', isShown = true }: Turns = {},
): () => void {
  const giveWay = useEffectEvent(pause);
  const isAnnouncing = useRef(false);
  useEffect(
    () =>
      subscribeToPlaybackStarted((started) => {
        const isBesideIt = kind === 'message' && started === 'message';
        if (!isAnnouncing.current && !isBesideIt) giveWay();
      }),
    [kind],
  );

  const isInFront = useIsInFront() && isShown;
  useEffect(() => {
    if (!isInFront) giveWay();
  }, [isInFront]);

  return () => {
    isAnnouncing.current = true;
    notifyPlaybackStarted(kind);
    isAnnouncing.current = false;
  };
}

/** A short sound that takes turns with all others. */
export function useSound(uri: string | null | undefined, turns?: Turns) {
  const sound = useSoundClip(uri, () => announce());
  const announce = usePauseForOthers(sound.pause, turns);
  return sound;
}
