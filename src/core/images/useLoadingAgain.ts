import { useEffect, useEffectEvent, useState } from 'react';
import { addCachedNetworkListener, getCachedNetworkState } from '#/core/network/networkState';
import { askForFreshAddress } from './freshAddress';

const RETRY_DELAYS_MS = [2000, 8000, 30_000];

/**
 * For a view of the picture at this address. It reports failures to the function that this answers with, and is told to
 * load again: soon, a few times, and whenever the connection is back.
 */
export function useLoadingAgain(address: string, load: () => void): () => void {
  const [failure, setFailure] = useState({ address, times: 0 });
  const loadAgain = useEffectEvent(load);
  const times = failure.address === address ? failure.times : 0;

  useEffect(() => {
    if (times === 0) return;
    const timer =
      times <= RETRY_DELAYS_MS.length && setTimeout(() => loadAgain(), RETRY_DELAYS_MS[times - 1]);
    let wasOnline = getCachedNetworkState().isOnline;
    const stopListening = addCachedNetworkListener(({ isOnline }) => {
      if (isOnline && !wasOnline) loadAgain();
      wasOnline = isOnline;
    });
    return () => {
      if (timer) clearTimeout(timer);
      stopListening();
    };
  }, [times]);

  return () => {
    setFailure({ address, times: times + 1 });
    if (getCachedNetworkState().isOnline) askForFreshAddress(address);
  };
}
