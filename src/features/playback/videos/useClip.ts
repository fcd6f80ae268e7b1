import { useEffect, useState } from 'react';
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

  useEffect(() => {
    const made = createVideoPlayer();
    made.muted = isMuted;
    made.loop = loops;
    // What can't be loaded stays dark.
    void made.replaceAsync({ uri }).catch(() => {});
    if (plays) made.play();
    // Back in the app, only what is silent goes on by itself.
    const app = AppState.addEventListener('change', (state) => {
      if (state !== 'active') made.pause();
      else if (plays && isMuted) made.play();
    });
    setPlayer(made);
    return () => {
      app.remove();
      setPlayer(null);
      made.release();
    };
  }, [uri, plays, isMuted, loops]);

  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) player?.pause();
    else if (plays && isMuted) player?.play();
  }, [player, isInFront, plays, isMuted]);

  return player;
}
