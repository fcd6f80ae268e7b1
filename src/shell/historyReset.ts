import { ROUTES } from '#/core/navigation/routes';
import { isAuthScreenSegment, ROUTE_SEGMENTS } from '#/core/navigation/segments';

export interface StackEntry {
  key?: string;
  name: string;
  params?: object;
  state?: unknown;
}

const FOLLOW_ARTIST = ROUTES.FOLLOW_ARTIST.slice(1);

/** The screens that somebody leaves behind for good by signing in. */
function isBeforeSession(name: string): boolean {
  return name === ROUTE_SEGMENTS.ROOT || isAuthScreenSegment(name.split('/').at(-1));
}

/** Those, and the first steps: one leaves them behind by getting into the app. */
function isBeforeApp(name: string): boolean {
  const [group] = name.split('/');
  return (
    isBeforeSession(name) ||
    name === FOLLOW_ARTIST ||
    group === ROUTE_SEGMENTS.AUTH ||
    group === ROUTE_SEGMENTS.ONBOARDING
  );
}

/** For somebody who is signed in: the stack without what lies behind them. Null when there is nothing of it. */
export function getHistoryReset(
  entries: readonly StackEntry[],
  focusedIndex: number,
): { index: number; routes: StackEntry[] } | null {
  const focused = entries[focusedIndex];
  if (!focused) return null;

  const isBehind = isBeforeApp(focused.name) ? isBeforeSession : isBeforeApp;
  const kept = entries.filter((entry) => entry === focused || !isBehind(entry.name));
  if (kept.length === entries.length) return null;

  return {
    index: kept.indexOf(focused),
    routes: kept.map(({ key, name, params, state }) => ({ key, name, params, state })),
  };
}
