import { useSegments } from 'expo-router';
import { shouldHideMiniPlayer } from '#/core/navigation/segments';
import { useShowMiniPlayerBar } from '#/design/miniPlayerInset';
import { useMiniPlayer } from './useMiniPlayer';

/** The bar with the current song, above whatever screen is open. */
export function GlobalMiniPlayer() {
  const hasSong = useMiniPlayer(({ currentSong }) => currentSong !== null);
  const isHidden = shouldHideMiniPlayer(useSegments());
  useShowMiniPlayerBar(hasSong && !isHidden);
  return null;
}
