import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** Timers can't wait longer. */
const LONGEST_MS = 2 ** 31 - 1;

/** The time, told anew when one of these moments has come. */
export function useNowUntil(moments: readonly number[]): number {
  const [now, setNow] = useState(Date.now);
  const next = Math.min(...moments.filter((moment) => moment > now));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a timer that came too early is followed by another one
  useEffect(() => {
    if (!Number.isFinite(next)) return;
    const wait = Math.min(Math.max(next - Date.now(), 0), LONGEST_MS);
    const timer = setTimeout(() => setNow(Date.now()), wait);
    return () => clearTimeout(timer);
  }, [next, now]);

  // While a phone sleeps, its timers stand still.
  useEffect(() => {
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active') setNow(Date.now());
    });
    return () => returns.remove();
  }, []);

  return now;
}
