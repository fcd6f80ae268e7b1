import { useNavigation, useRouter } from 'expo-router';
import { useEffect } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { followApp, isAppInFront } from '#/core/navigation/inFront';
import { ROUTES } from '#/core/navigation/routes';
import { type AccountKind, AUTH_ROLES, AUTH_USER_TYPES } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { secureStoreStorage } from '#/core/storage/secureStoreStorage';

interface AwaitedCode {
  kind: AccountKind;
  email: string;
}

const KEY = SECURE_STORE_KEYS.AWAITED_CODE;
/** So long a code works at least. */
const CODE_MS = 10 * 60_000;

/** The screen that takes the code. */
export function codeRoute({ kind, email }: AwaitedCode) {
  if (kind === AUTH_ROLES.ARTIST) return { pathname: ROUTES.ARTIST_VERIFY_EMAIL, params: { email } };
  const userType = kind === 'brand' ? { userType: AUTH_USER_TYPES.BRAND } : null;
  return { pathname: ROUTES.VERIFY_EMAIL, params: { email, ...userType } };
}

const warn = (error: unknown) => console.warn('The awaited code could not be kept', messageOf(error));

/**
 * For the screen of a code: whoever looks for it in their mail leaves the app, and Android may end it meanwhile. Nothing of
 * somebody who is signed in is kept: the app's first screen shows it to whoever signs in next.
 */
export function useKeepAwaitedCode(kind: AccountKind, email: string): void {
  const { isAuthenticated } = useSession();
  useEffect(() => {
    if (isAuthenticated || !email) return;
    return followApp(() => {
      const kept = isAppInFront()
        ? secureStoreStorage.removeItem(KEY)
        : secureStoreStorage.setItem(KEY, JSON.stringify({ kind, email, leftAt: Date.now() }));
      kept.catch(warn);
    });
  }, [kind, email, isAuthenticated]);
}

/** For the app's first screen: leads on to where the code was awaited. */
export function useReturnToCode(): void {
  const router = useRouter();
  const navigation = useNavigation();
  useEffect(() => {
    const goOn = async () => {
      const text = await secureStoreStorage.getItem(KEY);
      if (!text) return;
      await secureStoreStorage.removeItem(KEY);
      const { leftAt, ...awaited }: AwaitedCode & { leftAt: number } = JSON.parse(text);
      const isInTime = Math.abs(Date.now() - leftAt) < CODE_MS;
      if (isInTime && navigation.isFocused()) router.push(codeRoute(awaited));
    };
    goOn().catch(warn);
  }, [router, navigation]);
}
