import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { useIsInFront } from '#/core/navigation/inFront';
import { createVideoPlayer, type VideoPlayer } from '#/platform/videoPlayer';

interface ClipOptions {
  plays: boolean;
  isMuted: boolean;
  loops: boolean;
}

/** A player for one short video, which goes with the component. Without `plays` it shows the first picture. */
export function useClip(uri: string, { plays, isMuted, loops }: ClipOptions): VideoPlayer | null {
  const [player, setPlayer] = useState<VideoPlayer | null>(null);
  const isInFront = useIsInFront();
  // Back in front, only what is silent goes on by itself.
  const goesOn = useEffectEvent(() => plays && isMuted && isInFront);

  useEffect(() => {
    const made = createVideoPlayer();
    made.muted = isMuted;
    made.loop = loops;
    // What can't be loaded stays dark.
    void made.replaceAsync({ uri }).catch(() => {});
    if (plays) made.play();
    const app = AppState.addEventListener('change', (state) => {
      if (state !== 'active') made.pause();
      else if (goesOn()) made.play();
    });
    setPlayer(made);
    return () => {
      app.remove();
      setPlayer(null);
      made.release();
    };
  }, [uri, plays, isMuted, loops]);

  useEffect(() => {
    if (!isInFront) player?.pause();
    else if (goesOn()) player?.play();
  }, [player, isInFront]);

  return player;
}
