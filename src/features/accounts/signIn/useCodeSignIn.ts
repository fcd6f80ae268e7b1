import { useState } from 'react';
import type { AccountKind } from '#/core/session/roles';
import { useTranslation } from '#/core/texts/I18nProvider';
import { getSignInErrorText } from '../authErrors';
import { normalizeEmail } from '../service';
import { useArtistLogin, useB2bLogin, useB2bSendOtp, useFanLogin, useSendOtp } from './mutations';

/**
 * The second step of signing in: the code that was sent to the address. When it is right, the root navigator leads on.
 */
export function useCodeSignIn(kind: AccountKind, address: string | undefined) {
  const t = useTranslation();
  const [code, setCode] = useState('');
  /** Null while nothing is wrong. */
  const [errorMessage, setErrorMessage] = useState<string | null>(null);
  const logins = { fan: useFanLogin(), artist: useArtistLogin(), brand: useB2bLogin() };
  const requests = { fan: useSendOtp(), artist: useSendOtp(), brand: useB2bSendOtp() };
  const { mutateAsync: login, isPending: isLoggingIn } = logins[kind];
  const { mutateAsync: sendCode, isPending: isResending } = requests[kind];
  const email = normalizeEmail(address ?? '');

  const complete = async (otp: string) => {
    if (!email || isLoggingIn) return;
    setErrorMessage(null);
    try {
      await login({ email, otp });
    } catch (error) {
      setErrorMessage(getSignInErrorText(error, t));
    }
    setCode('');
  };

  const resend = async () => {
    if (!email || isResending) return;
    setCode('');
    setErrorMessage(null);
    try {
      await sendCode({ email });
    } catch (error) {
      setCode('');
      setErrorMessage((error instanceof Error && error.message) || t('Auth.verifyEmail.errors.resendFailed'));
    }
  };

  return {
    email,
    code,
    setCode,
    errorMessage,
    dismissError: () => setErrorMessage(null),
    isLoggingIn,
    isResending,
    complete,
    resend,
  };
}
