import type { useNavigationContainerRef } from 'expo-router';

/**
 * The router notes the screen with which a page begins before that has its name. Coming back to it, the browser would
 * open another one like it, without anything that was typed or open there. A change makes the router note it again.
 */
export function rememberFirstScreen(container: ReturnType<typeof useNavigationContainerRef>): void {
  container.resetRoot({ ...container.getRootState() });
}
