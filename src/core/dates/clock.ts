import { useSyncExternalStore } from 'react';
import { followApp, isAppInFront, useIsInFront } from '#/core/navigation/inFront';

type Subscribe = (tell: () => void) => () => void;

/** One timer for all who listen, and none when nobody does or the person is elsewhere. */
function every(milliseconds: number): Subscribe {
  const listeners = new Set<() => void>();
  const tellAll = () => {
    for (const listener of listeners) listener();
  };
  let timer: ReturnType<typeof setInterval> | undefined;
  const goOn = () => {
    clearInterval(timer);
    if (!isAppInFront()) return;
    timer = setInterval(tellAll, milliseconds);
    tellAll();
  };
  let stopFollowingApp = () => {};

  return (tell) => {
    if (listeners.size === 0) {
      stopFollowingApp = followApp(goOn);
      goOn();
    }
    listeners.add(tell);
    return () => {
      listeners.delete(tell);
      if (listeners.size > 0) return;
      clearInterval(timer);
      stopFollowingApp();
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
  const isInFront = useIsInFront();
  return useSyncExternalStore(BEATS[isInFront ? beat : 'never'], read);
}

const MINUTE_MS = 60_000;

/** The time at which this minute has begun, for who makes several things of it. */
export const useThisMinute = () => useByTheClock(() => Math.floor(Date.now() / MINUTE_MS) * MINUTE_MS);
