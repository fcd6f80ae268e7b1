import { createContext, type ReactNode, useCallback, useContext, useState } from 'react';
import { BOTTOM_TABS, type BottomTab } from '#/core/constants/tabs';

export const BOTTOM_TAB_BAR_HEIGHT = 72;
export const BOTTOM_TAB_BAR_BOTTOM_GAP = 4;
const ANDROID_NAV_BAR_FALLBACK_HEIGHT = 48;

/** Android reports no inset for some navigation bars. */
export function getSafeBottomInset(bottomInset = 0): number {
  return bottomInset === 0 ? ANDROID_NAV_BAR_FALLBACK_HEIGHT : bottomInset;
}

/** The room that a screen leaves under its content for the floating tab bar. */
export function getBottomTabBarHeight(bottomInset = 0): number {
  return BOTTOM_TAB_BAR_HEIGHT + getSafeBottomInset(bottomInset) + BOTTOM_TAB_BAR_BOTTOM_GAP;
}

interface BottomNav {
  /** Tells that a tab bar is on screen; the answer takes that back. */
  register: () => () => void;
  activeTab: BottomTab;
  setActiveTab: (tab: BottomTab) => void;
}

const BottomNavContext = createContext<BottomNav | null>(null);
// On its own: what shows the tabs isn't drawn again when a bar appears.
const HasBottomNavContext = createContext(false);

/** The tab that the tab host shows and the bars highlight, and whether a bar is on screen. */
export function BottomNavProvider({ children }: { children: ReactNode }) {
  const [activeTab, setActiveTab] = useState<BottomTab>(BOTTOM_TABS.FEED);
  const [barCount, setBarCount] = useState(0);

  // Bars register in an effect: a new function each time would make them register again without end.
  const register = useCallback(() => {
    let isRegistered = true;
    setBarCount((count) => count + 1);
    return () => {
      if (isRegistered) setBarCount((count) => count - 1);
      isRegistered = false;
    };
  }, []);

  return (
    <BottomNavContext.Provider value={{ register, activeTab, setActiveTab }}>
      <HasBottomNavContext.Provider value={barCount > 0}>{children}</HasBottomNavContext.Provider>
    </BottomNavContext.Provider>
  );
}

const OUTSIDE = { activeTab: BOTTOM_TABS.FEED, setActiveTab: () => {} };

export function useBottomNav(): Pick<BottomNav, 'activeTab' | 'setActiveTab'> {
  const nav = useContext(BottomNavContext);
  return nav ? { activeTab: nav.activeTab, setActiveTab: nav.setActiveTab } : OUTSIDE;
}

export function useHasBottomNav(): boolean {
  return useContext(HasBottomNavContext);
}

export function useRegisterBottomNav(): BottomNav['register'] | undefined {
  return useContext(BottomNavContext)?.register;
}
