import type { ImperativeRouter } from 'expo-router';
import { useSystemBack } from '#/platform/systemBack';
import { useIsInFront } from './inFront';
import { ROUTES } from './routes';

export function navigateBackOrReplace(
  router: Pick<ImperativeRouter, 'back' | 'canGoBack' | 'replace'>,
  fallback: string = ROUTES.ROOT,
): void {
  if (router.canGoBack()) router.back();
  else router.replace(fallback);
}

/** While `isActive` and its screen is in front, going back does this and nothing else. The latest is asked first. */
export function useBack(isActive: boolean, onBack: () => void): void {
  useSystemBack(useIsInFront() && isActive, onBack);
}

let dismiss: (() => void) | undefined;

/** For the owner of the stack of screens, who alone can take others off it. */
export function onDismissToDomainSelection(dismissToStart: () => void): () => void {
  dismiss = dismissToStart;
  return () => {
    if (dismiss === dismissToStart) dismiss = undefined;
  };
}

/** Back to the account-kind choice, with no other screen left behind it. */
export function dismissToDomainSelection(): void {
  dismiss?.();
}
