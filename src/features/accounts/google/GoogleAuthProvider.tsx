import { addEventListener, getInitialURL } from 'expo-linking';
import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { explain } from '#/core/api/explain';
import { messageOf } from '#/core/api/messageOf';
import { dismissNotice, showFailure } from '#/core/notices/noticeStore';
import type { AccountKind } from '#/core/session/roles';
import { getSavedSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { getSignInErrorText } from '../authErrors';
import { googleLogin } from '../service';
import { startArtistSession, startBrandSession, startFanSession } from '../signIn/startSession';
import { getGoogleToken, openGooglePage, takeGoogleAnswer } from './googleSignIn';

interface GoogleAuth {
  signInWithGoogle: (userType: AccountKind) => Promise<void>;
  /** Whose sign-in runs, from the return of Google's page until the person is in. Null while that page is open. */
  checkedKind: AccountKind | null;
  /** Tells that the sign-up of this kind is in front; the answer takes that back. */
  waitFor: (userType: AccountKind) => () => void;
}

const GoogleAuthContext = createContext<GoogleAuth | null>(null);

const START_SESSION = { fan: startFanSession, artist: startArtistSession, brand: startBrandSession };

/**
 * Google sign-in for the screens inside. It listens from the start: while Google's page was open, the system may have
 * ended the app, which the answer then starts anew.
 */
export function GoogleAuthProvider({ children }: { children: ReactNode }) {
  const t = useTranslation('');
  const [checkedKind, setCheckedKind] = useState<AccountKind | null>(null);
  const tell = (failure: unknown) => showFailure(getSignInErrorText(failure, t));

  const hasAsked = useRef(false);
  const kindInFront = useRef<AccountKind | null>(null);

  const take = async (address: string) => {
    let kind: AccountKind | null = null;
    // Who has gone elsewhere isn't signed in any more. An answer that has started the app anew finds nobody waiting yet.
    const isWanted = () => !hasAsked.current || kind === null || kind === kindInFront.current;
    try {
      const answer = await takeGoogleAnswer(address);
      if (!answer) return;
      kind = answer.userType;
      dismissNotice();
      setCheckedKind(kind);
      const login = await googleLogin({ userType: kind, idToken: await getGoogleToken(answer) });
      // Who has signed in by other means meanwhile stays who they are.
      if (isWanted() && !getSavedSession()) START_SESSION[kind](login);
    } catch (failure) {
      console.warn('Google sign-in failed', messageOf(failure));
      if (isWanted()) tell(failure);
    }
    setCheckedKind((checked) => (checked === kind ? null : checked));
  };

  const isGone = useRef(false);
  const hear = useEffectEvent((address: string) => void take(address));
  useEffect(() => {
    isGone.current = false;
    getInitialURL()
      .then((address) => address && hear(address))
      .catch((failure: unknown) => console.warn('The first link could not be read', messageOf(failure)));
    const subscription = addEventListener('url', ({ url }) => hear(url));
    return () => {
      isGone.current = true;
      subscription.remove();
    };
  }, []);

  const signInWithGoogle = async (userType: AccountKind) => {
    hasAsked.current = true;
    dismissNotice();
    try {
      const address = await openGooglePage(userType);
      // Android may have made the activity anew behind the page: the answer has opened that one.
      if (address && !isGone.current) await take(address);
    } catch (failure) {
      showFailure(failure, explain(failure, t('Common.pageNotOpened')));
    }
  };

  const waitFor = (userType: AccountKind) => {
    kindInFront.current = userType;
    return () => {
      if (kindInFront.current === userType) kindInFront.current = null;
    };
  };
  return <GoogleAuthContext value={{ signInWithGoogle, checkedKind, waitFor }}>{children}</GoogleAuthContext>;
}

export function useGoogleAuth(): GoogleAuth {
  const auth = useContext(GoogleAuthContext);
  if (!auth) throw new Error('useGoogleAuth must be used within a GoogleAuthProvider');
  return auth;
}
