import { useEffect } from 'react';
import { VideoSurface } from '#/platform/videoPlayer';
import { notifyPlaybackStarted } from '../audioFocus';
import { usePauseForOthers } from '../useSound';
import { useClip } from './useClip';

interface ShortVideoProps {
  uri: string;
  /** Paused while somebody looks at something else. */
  isShown?: boolean;
}

/** A clip with the platform's controls, which stands still until somebody starts it. It fills its parent. */
export function ShortVideo({ uri, isShown = true }: ShortVideoProps) {
  const player = useClip(uri, { plays: false, isMuted: false, loops: false });
  usePauseForOthers(() => player?.pause());

  useEffect(() => {
    const listener = player?.addListener('playingChange', ({ isPlaying }) => {
      if (isPlaying) notifyPlaybackStarted('recording');
    });
    return () => listener?.remove();
  }, [player]);

  useEffect(() => {
    if (!isShown) player?.pause();
  }, [player, isShown]);

  return player && <VideoSurface hasControls player={player} contentFit="contain" />;
}
