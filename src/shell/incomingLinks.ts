import { router } from 'expo-router';
import { ROUTES } from '#/core/navigation/routes';
import type { AccountKind } from '#/core/session/roles';
import { getSavedSession } from '#/core/session/sessionStore';
import { getAskedKind } from '#/features/accounts/google/googleSignIn';
import { findCardOpener } from '#/features/payments/cards/addedCards';
import { PAYMENT_METHOD_RETURN_URL } from '#/features/payments/cards/records';
import { refreshPayments } from '#/features/payments/refreshPayments';
import { getPageReturn } from '#/platform/browserSession';

const SIGN_UP: Record<AccountKind, string> = {
  fan: ROUTES.SIGN_UP,
  artist: ROUTES.ARTIST_SIGN_UP,
  brand: `${ROUTES.SIGN_UP}?userType=brand`,
};

interface IncomingLink {
  path: string;
  /** It has started the app. */
  initial: boolean;
}

/** The route that an incoming link opens, if any. */
export function redirectSystemPath({ path, initial }: IncomingLink): string | null | Promise<string | null> {
  const pageReturn = getPageReturn(path);
  if (pageReturn === 'late') refreshPayments();
  // Where it has started the activity anew, who waited for the page has gone with the former one.
  if (pageReturn && !initial) return null;
  if (path.includes('notification.click')) return ROUTES.NOTIFICATION_CLICK;
  // Google sign-in reads its answer from the link itself.
  if (path.includes('oauthredirect')) return getSavedSession() ? null : findSignUp();
  if (initial && path.startsWith(PAYMENT_METHOD_RETURN_URL)) {
    return findCardOpener(path).then(
      (opener) => opener ?? path,
      () => path,
    );
  }
  if (initial || !getSavedSession()) return path;

  const route = `/${path.replace(/^[\w.+-]+:\/*/, '')}`;
  if (route === ROUTES.ROOT) return null;
  // Who is in the app has a feed already. Whatever else is open stays below: the router would take the place of a page of
  // the same kind, with all that is written there.
  if (route.split('?')[0] === ROUTES.FEED) router.dismissTo(route);
  else router.push(route);
  return null;
}

/** The screen from which Google was asked, or which then shows why the answer was refused. */
async function findSignUp(): Promise<string> {
  return SIGN_UP[(await getAskedKind().catch(() => null)) ?? 'fan'];
}
