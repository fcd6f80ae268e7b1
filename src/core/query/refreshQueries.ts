import type { InvalidateQueryFilters } from '@tanstack/react-query';
import { queryClient } from './queryClient';

/**
 * After a change: asks anew for what is on show, and for the rest when it is next shown. An answer on its way may not know
 * of the change, and would count as fresh on a screen that is closed by now. So it is dropped: a `fetchQuery` that waits for
 * it gets what was cached before.
 */
export async function refreshQueries(which?: InvalidateQueryFilters): Promise<void> {
  await queryClient.cancelQueries(which);
  await queryClient.invalidateQueries(which);
}
