import { createContext, useContext, useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { create } from 'zustand';
import { getBottomTabBarHeight, getSafeBottomInset } from '#/core/navigation/bottomNav';
import { spacing } from './tokens';
import { useIsKeyboardVisible } from './useIsKeyboardVisible';

export const MINI_PLAYER_CONTAINER_HEIGHT = 72;

/** So close to a floating bar, a press was meant for the bar. */
export const AROUND_BAR = spacing.s2;

const useBar = create<{ isShown: boolean }>()(() => ({ isShown: false }));

/** For the player alone: whether its bar lies over the screens. */
export function useShowMiniPlayerBar(isShown: boolean): void {
  useEffect(() => {
    useBar.setState({ isShown });
    return () => useBar.setState({ isShown: false });
  }, [isShown]);
}

/** What stands at the foot: the tab bar of a screen, nothing of the screen's own, or a sheet or window, which hides the player. */
export type Foot = 'tabBar' | 'screen' | 'window';

export const FootContext = createContext<Foot>('screen');

/** How far the player's bar stands above the lower edge. */
export const getMiniPlayerOffset = (bottomInset: number, hasTabBar: boolean) =>
  hasTabBar ? getBottomTabBarHeight(bottomInset) : getSafeBottomInset(bottomInset);

/**
 * The room that is left free at the lower edge for what lies over it there: the phone's own bar, the tab bar and the
 * player's. The keyboard covers them all, and what has no tab bar ends above it (`AboveKeyboard`). Who draws the tab bar
 * says so.
 */
export function useRoomAtFoot(ownFoot?: Foot): number {
  const footAround = useContext(FootContext);
  const { bottom } = useSafeAreaInsets();
  const isPlayerShown = useBar(({ isShown }) => isShown);
  const isKeyboardVisible = useIsKeyboardVisible();
  const foot = ownFoot ?? footAround;
  const hasTabBar = foot === 'tabBar';
  if (isKeyboardVisible && !hasTabBar) return 0;
  if (isPlayerShown && foot !== 'window') {
    return getMiniPlayerOffset(bottom, hasTabBar) + MINI_PLAYER_CONTAINER_HEIGHT + 2 * AROUND_BAR;
  }
  return hasTabBar ? getBottomTabBarHeight(bottom) : bottom;
}
