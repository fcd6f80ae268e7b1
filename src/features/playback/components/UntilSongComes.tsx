import type { ReactNode } from 'react';
import { Loader } from '#/design/components/Loader';
import { useMiniPlayer } from '../useMiniPlayer';

interface UntilSongComesProps {
  songId: string;
  color: string;
  /** What the button shows at other times. */
  children: ReactNode;
}

/** On a song's play button: tells that the press was heard, from then until the song plays. */
export function UntilSongComes({ songId, color, children }: UntilSongComesProps) {
  const isAwaited = useMiniPlayer((player) => player.awaitedSongId === songId);
  return isAwaited ? <Loader size="small" color={color} /> : children;
}
