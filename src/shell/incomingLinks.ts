import { ROUTES } from '#/core/navigation/routes';

/** The route that an incoming link opens. */
export function redirectSystemPath({ path }: { path: string }): string {
  if (path.includes('notification.click')) return ROUTES.NOTIFICATION_CLICK;
  // Google sign-in reads the token from the link itself.
  if (path.includes('oauthredirect')) return ROUTES.SIGN_UP;
  return path;
}
