import { useEffect, useEffectEvent } from 'react';
import { VideoSurface } from '#/platform/videoPlayer';
import { usePauseForOthers } from '../useSound';
import { useClip } from './useClip';

interface ShortVideoProps {
  uri: string;
  /** Otherwise it stands still until somebody starts it. */
  startsAtOnce?: boolean;
  /** False while something else lies over it: it is paused then. */
  isShown?: boolean;
}

/** A clip with sound and the platform's controls. It fills its parent. */
export function ShortVideo({ uri, startsAtOnce = false, isShown }: ShortVideoProps) {
  const player = useClip(uri, { plays: startsAtOnce, isMuted: false, loops: false });
  const announce = useEffectEvent(usePauseForOthers(() => player?.pause(), { isShown }));

  useEffect(() => {
    const listener = player?.addListener('playingChange', ({ isPlaying }) => {
      if (isPlaying) announce();
    });
    return () => listener?.remove();
  }, [player]);

  return player && <VideoSurface hasControls player={player} contentFit="contain" />;
}
