import { ROUTES } from '#/core/navigation/routes';
import { ROUTE_SEGMENTS } from '#/core/navigation/segments';

export interface StackEntry {
  key?: string;
  name: string;
  params?: object;
  state?: unknown;
}

const FOLLOW_ARTIST = ROUTES.FOLLOW_ARTIST.slice(1);

/** The screens that somebody leaves behind for good by getting into the app. */
export function isPreAppStackRoute(name: string): boolean {
  const [group] = name.split('/');
  return (
    name === ROUTE_SEGMENTS.ROOT ||
    name === FOLLOW_ARTIST ||
    group === ROUTE_SEGMENTS.AUTH ||
    group === ROUTE_SEGMENTS.ONBOARDING
  );
}

/** The stack without what lies before the app; null while the person is still there, or when nothing of it is left. */
export function getHistoryReset(
  entries: readonly StackEntry[],
  focusedIndex: number,
): { index: number; routes: StackEntry[] } | null {
  const focused = entries[focusedIndex];
  if (!focused || isPreAppStackRoute(focused.name)) return null;

  const kept = entries.filter(({ name }) => !isPreAppStackRoute(name));
  if (kept.length === entries.length) return null;

  return {
    index: kept.indexOf(focused),
    routes: kept.map(({ key, name, params, state }) => ({ key, name, params, state })),
  };
}
