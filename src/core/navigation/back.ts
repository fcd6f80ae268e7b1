import type { ImperativeRouter } from 'expo-router';
import { getRootStack } from './rootStack';
import { ROUTES } from './routes';
import { ROUTE_SEGMENTS } from './segments';

export function navigateBackOrReplace(
  router: Pick<ImperativeRouter, 'back' | 'canGoBack' | 'replace'>,
  fallback: string = ROUTES.ROOT,
): void {
  if (router.canGoBack()) router.back();
  else router.replace(fallback);
}

/** Back to the account-kind choice, with no other screen left behind it. */
export function dismissToDomainSelection(router: Pick<ImperativeRouter, 'dismissTo'>): void {
  const stack = getRootStack();
  const names = stack?.routeNames() ?? [];
  const isAlreadyThere = names.length === 1 && names[0] === ROUTE_SEGMENTS.ROOT;
  if (isAlreadyThere) return;

  // Dismissing to a screen that isn't on the stack would only replace the topmost one.
  if (stack && !names.includes(ROUTE_SEGMENTS.ROOT)) stack.resetToStart();
  else router.dismissTo(ROUTES.ROOT);
}
