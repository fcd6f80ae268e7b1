import type { useNavigationContainerRef } from 'expo-router';
import { useEffect, useState } from 'react';
import { ROUTES } from '#/core/navigation/routes';
import { ROUTE_SEGMENTS } from '#/core/navigation/segments';
import type { StackEntry } from './historyReset';

const FEED = ROUTES.FEED.slice(1);

interface StackState {
  key: string;
  index: number;
  routes: StackEntry[];
}

type Container = ReturnType<typeof useNavigationContainerRef>;

/** The router keeps the stack of screens inside a route of its own. */
function readStack(container: Container): StackState | undefined {
  const stack = container.isReady() ? container.getRootState().routes[0]?.state : undefined;
  return stack?.key === undefined ? undefined : (stack as StackState);
}

export function resetStack(container: Container, to: Pick<StackState, 'index' | 'routes'>): void {
  const stack = readStack(container);
  if (stack) container.dispatch({ type: 'RESET', target: stack.key, payload: to });
}

/** Leaves nothing but the account-kind choice. If it lies in the stack already, it stays the same screen. */
export function resetStackToStart(container: Container): void {
  const routes = readStack(container)?.routes ?? [];
  const start = routes.find(({ name }) => name === ROUTE_SEGMENTS.ROOT) ?? { name: ROUTE_SEGMENTS.ROOT };
  const isAlone = routes.length === 1 && routes[0] === start;
  if (!isAlone) resetStack(container, { index: 0, routes: [start] });
}

/** For what lies over the app: going back leads there, also when the app began with it. */
export function putFeedBelow(container: Container): void {
  const stack = readStack(container);
  if (!stack || stack.routes.some(({ name }) => name === FEED)) return;
  resetStack(container, { index: stack.index + 1, routes: [{ name: FEED }, ...stack.routes] });
}

/** The stack as it is now; undefined until the navigation is ready. */
export function useStackState(container: Container): StackState | undefined {
  const [stack, setStack] = useState<StackState>();

  useEffect(() => {
    const read = () => setStack(readStack(container));
    const removals = [container.addListener('ready', read), container.addListener('state', read)];
    read();
    return () => {
      for (const remove of removals) remove();
    };
  }, [container]);

  return stack;
}
