import { useEffect } from 'react';
import { create } from 'zustand';
import { spacing } from './tokens';

export const MINI_PLAYER_CONTAINER_HEIGHT = 72;

/** The bar with the space under it. */
export function getMiniPlayerBarHeight(): number {
  return MINI_PLAYER_CONTAINER_HEIGHT + spacing.s2;
}

const useBar = create<{ isShown: boolean }>()(() => ({ isShown: false }));

/** For the player alone: whether its bar lies over the screens. */
export function useShowMiniPlayerBar(isShown: boolean): void {
  useEffect(() => {
    useBar.setState({ isShown });
    return () => useBar.setState({ isShown: false });
  }, [isShown]);
}

/** What a scrolling screen adds to its bottom padding, so that the player's bar hides none of its last rows. */
export function useMiniPlayerContentInset(): number {
  return useBar(({ isShown }) => isShown) ? getMiniPlayerBarHeight() : 0;
}
