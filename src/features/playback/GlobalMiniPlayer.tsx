import { useSegments } from 'expo-router';
import { shouldHideMiniPlayer } from '#/core/navigation/segments';
import { useShowMiniPlayerBar } from '#/design/miniPlayerInset';
import { useMiniPlayer } from './MiniPlayerProvider';

/** The bar with the current song, above whatever screen is open. */
export function GlobalMiniPlayer() {
  const { currentSong } = useMiniPlayer();
  const isHidden = shouldHideMiniPlayer(useSegments());
  useShowMiniPlayerBar(currentSong !== null && !isHidden);
  return null;
}
