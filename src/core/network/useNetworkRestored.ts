import { useEffect, useEffectEvent } from 'react';
import { addCachedNetworkListener, getCachedNetworkState } from './networkState';

/** Calls back when the network returns after so long that what is shown wants a refresh. */
export function useNetworkRestored(refresh: () => void): void {
  const onRestored = useEffectEvent(refresh);

  useEffect(() => {
    let wasLongOffline = getCachedNetworkState().isPersistentOffline;
    return addCachedNetworkListener(({ isOnline, isPersistentOffline }) => {
      if (isOnline && wasLongOffline) onRestored();
      wasLongOffline = isPersistentOffline;
    });
  }, []);
}
