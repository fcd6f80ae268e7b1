import { initializeOnce } from '#/core/startup/initializeOnce';
import { restoreQueryCache } from './persistence';
import { queryClient } from './queryClient';

/** Puts what the last run knew into the cache. Needs to know who is signed in. */
export const restoreLastAnswers = initializeOnce(
  () => restoreQueryCache(queryClient),
  'Stored answers could not be restored',
);
