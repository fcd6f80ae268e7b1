import { addEventListener, getInitialURL } from 'expo-linking';
import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';
import { messageOf } from '#/core/api/messageOf';
import type { AccountKind } from '#/core/session/roles';
import { getSavedSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { getSignInErrorText } from '../authErrors';
import { googleLogin } from '../service';
import { startArtistSession, startBrandSession, startFanSession } from '../signIn/startSession';
import { getGoogleToken, openGooglePage, takeGoogleAnswer } from './googleSignIn';

interface GoogleAuth {
  signInWithGoogle: (userType: AccountKind) => Promise<void>;
  /** From the return of Google's page until the person is in, not while it is open. */
  isLoading: boolean;
  errorMessage: string;
  resetError: () => void;
}

const GoogleAuthContext = createContext<GoogleAuth | null>(null);

const START_SESSION = { fan: startFanSession, artist: startArtistSession, brand: startBrandSession };

/**
 * Google sign-in for the screens inside. It listens from the start: while Google's page was open, the system may have
 * ended the app, which the answer then starts anew.
 */
export function GoogleAuthProvider({ children }: { children: ReactNode }) {
  const t = useTranslation('');
  const [isLoading, setIsLoading] = useState(false);
  const [error, setError] = useState<unknown>(null);

  const take = async (address: string) => {
    try {
      const answer = await takeGoogleAnswer(address);
      if (!answer) return;
      setError(null);
      setIsLoading(true);
      const { userType } = answer;
      const login = await googleLogin({ userType, idToken: await getGoogleToken(answer) });
      // Who has signed in by other means meanwhile stays who they are.
      if (!getSavedSession()) START_SESSION[userType](login);
    } catch (failure) {
      console.warn('Google sign-in failed', messageOf(failure));
      setError(failure);
    }
    setIsLoading(false);
  };

  const hear = useEffectEvent((address: string) => void take(address));
  useEffect(() => {
    getInitialURL()
      .then((address) => address && hear(address))
      .catch((failure: unknown) => console.warn('The first link could not be read', messageOf(failure)));
    const subscription = addEventListener('url', ({ url }) => hear(url));
    return () => subscription.remove();
  }, []);

  const signInWithGoogle = async (userType: AccountKind) => {
    setError(null);
    try {
      const address = await openGooglePage(userType);
      if (address) await take(address);
    } catch (failure) {
      setError(failure);
    }
  };

  const errorMessage = error === null ? '' : getSignInErrorText(error, t);
  const resetError = () => setError(null);
  return (
    <GoogleAuthContext value={{ signInWithGoogle, isLoading, errorMessage, resetError }}>
      {children}
    </GoogleAuthContext>
  );
}

export function useGoogleAuth(): GoogleAuth {
  const auth = useContext(GoogleAuthContext);
  if (!auth) throw new Error('useGoogleAuth must be used within a GoogleAuthProvider');
  return auth;
}
