import { useLayoutEffect } from 'react';
import { create } from 'zustand';

const useCovers = create<{ count: number }>()(() => ({ count: 0 }));

/** The mini player is drawn above all screens: whatever lies over one hides it. */
export function useCoverPlayer(isCovering: boolean): void {
  useLayoutEffect(() => {
    if (!isCovering) return;
    useCovers.setState(({ count }) => ({ count: count + 1 }));
    return () => useCovers.setState(({ count }) => ({ count: count - 1 }));
  }, [isCovering]);
}

/** While true, the mini player is invisible and lets touches through. */
export function useIsPlayerCovered(): boolean {
  return useCovers(({ count }) => count > 0);
}

/** Whether a sheet or a window lies over what is in front at this moment. */
export const isPlayerCovered = (): boolean => useCovers.getState().count > 0;
