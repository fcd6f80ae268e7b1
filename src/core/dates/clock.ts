import { useSyncExternalStore } from 'react';
import { useIsLookedAt } from '#/core/navigation/inFront';

type Subscribe = (tell: () => void) => () => void;

/** One timer for all who listen, and none when nobody does. */
function every(milliseconds: number): Subscribe {
  const listeners = new Set<() => void>();
  let timer: ReturnType<typeof setInterval> | undefined;
  return (tell) => {
    listeners.add(tell);
    timer ??= setInterval(() => {
      for (const listener of listeners) listener();
    }, milliseconds);
    return () => {
      listeners.delete(tell);
      if (listeners.size > 0) return;
      clearInterval(timer);
      timer = undefined;
    };
  };
}

const BEATS = { second: every(1000), minute: every(60_000), never: () => () => {} };

/**
 * What depends on the time now, such as an age: made anew each minute while somebody looks, and at once when they come
 * back. Only a change is drawn, so it must be a plain value.
 */
export function useByTheClock<Reading extends string | number | boolean>(
  read: () => Reading,
  beat: 'second' | 'minute' = 'minute',
): Reading {
  const isLookedAt = useIsLookedAt();
  return useSyncExternalStore(BEATS[isLookedAt ? beat : 'never'], read);
}

const MINUTE_MS = 60_000;

/** The time at which this minute has begun, for who makes several things of it. */
export const useThisMinute = () => useByTheClock(() => Math.floor(Date.now() / MINUTE_MS) * MINUTE_MS);
