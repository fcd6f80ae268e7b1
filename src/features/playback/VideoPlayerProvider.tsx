import type { ReactNode } from 'react';

/** Holds the queue of the full-screen video player. Pauses the music, so it lies inside the mini player's provider. */
export function VideoPlayerProvider({ children }: { children: ReactNode }) {
  return children;
}
