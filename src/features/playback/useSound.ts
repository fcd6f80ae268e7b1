import { useEffect, useEffectEvent } from 'react';
import { useSoundClip } from '#/features/media/recording/useSoundClip';
import { notifyPlaybackStarted, subscribeToPlaybackStarted } from './audioFocus';

/** For what sounds beside music and videos: it pauses when one of them starts. */
export function usePauseForOthers(pause: () => void): void {
  const giveWay = useEffectEvent(pause);
  useEffect(
    () =>
      subscribeToPlaybackStarted((kind) => {
        if (kind !== 'recording') giveWay();
      }),
    [],
  );
}

/** A short sound that takes turns with music and videos. */
export function useSound(uri: string | null | undefined) {
  const sound = useSoundClip(uri, () => notifyPlaybackStarted('recording'));
  usePauseForOthers(sound.pause);
  return sound;
}
