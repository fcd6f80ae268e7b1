import type { Query } from '@tanstack/react-query';

const FIRST_MS = 5000;
const LONGEST_MS = 5 * 60_000;

/** What goes on failing is tried less and less often. */
export const pauseAfter = (failures: number): number => Math.min(FIRST_MS * 2 ** (failures - 1), LONGEST_MS);

/** The `refetchInterval` of what has to come, and has no button with which to ask again. */
export const untilItHasCome = ({ state }: Pick<Query, 'state'>): number | false =>
  state.status === 'error' && pauseAfter(state.errorUpdateCount);
