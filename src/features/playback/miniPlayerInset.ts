import { useSegments } from 'expo-router';
import { shouldHideMiniPlayer } from '#/core/navigation/segments';
import { spacing } from '#/design/tokens';
import { useMiniPlayer } from './MiniPlayerProvider';

export const MINI_PLAYER_CONTAINER_HEIGHT = 72;

/** The bar with the space under it. */
export function getMiniPlayerBarHeight(): number {
  return MINI_PLAYER_CONTAINER_HEIGHT + spacing.s2;
}

/** What a scrolling screen adds to its bottom padding, so that the player's bar hides none of its last rows. */
export function useMiniPlayerContentInset(): number {
  const { currentSong } = useMiniPlayer();
  const isHidden = shouldHideMiniPlayer(useSegments());
  return currentSong && !isHidden ? getMiniPlayerBarHeight() : 0;
}
