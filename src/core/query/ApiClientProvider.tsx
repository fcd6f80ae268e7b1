import { QueryClientProvider } from '@tanstack/react-query';
import { type ReactNode, useEffect } from 'react';
import { trackNetwork } from '#/core/network/networkState';
import { restoreLastAnswers } from './lastAnswers';
import { setupQueryPersistence } from './persistence';
import { queryClient } from './queryClient';

/** Gives the query cache to all screens, follows the network, and keeps the last answers for the next start. */
export function ApiClientProvider({ children }: { children: ReactNode }) {
  useEffect(trackNetwork, []);

  useEffect(() => {
    let isMounted = true;
    let stop = () => {};
    // Nothing is stored before what was stored has been read.
    restoreLastAnswers().then(() => {
      if (isMounted) stop = setupQueryPersistence(queryClient);
    });
    return () => {
      isMounted = false;
      stop();
    };
  }, []);

  return <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;
}
