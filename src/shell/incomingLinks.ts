import { ROUTES } from '#/core/navigation/routes';
import { isAwaitedBySession } from '#/platform/browserSession';

/** The route that an incoming link opens, if any. */
export function redirectSystemPath({ path }: { path: string }): string | null {
  if (isAwaitedBySession(path)) return null;
  if (path.includes('notification.click')) return ROUTES.NOTIFICATION_CLICK;
  // Google sign-in reads its answer from the link itself.
  if (path.includes('oauthredirect')) return ROUTES.SIGN_UP;
  return path;
}
