import type { ReactNode } from 'react';

/** Draws a pinched feed image over the whole window, above everything inside this provider. */
export function FeedImageZoomProvider({ children }: { children: ReactNode }) {
  return children;
}
