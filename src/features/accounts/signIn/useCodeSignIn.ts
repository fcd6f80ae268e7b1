import { useNavigation } from 'expo-router';
import { useState } from 'react';
import { explain } from '#/core/api/explain';
import { dismissNotice, showFailure } from '#/core/notices/noticeStore';
import { type AccountKind, AUTH_ROLES } from '#/core/session/roles';
import { useTranslation } from '#/core/texts/I18nProvider';
import { getSignInErrorText } from '../authErrors';
import { normalizeEmail } from '../service';
import { useLogin, useSendOtp } from './mutations';

/**
 * The second step of signing in: the code that was sent to the address. When it is right, the root navigator leads on.
 */
export function useCodeSignIn(kind: AccountKind, address: string | undefined) {
  const t = useTranslation();
  const [code, setCode] = useState('');
  /** Null while nothing is wrong. */
  const [errorMessage, setErrorMessage] = useState<string | null>(null);
  const navigation = useNavigation();
  const { mutateAsync: login, isPending: isLoggingIn } = useLogin(kind);
  const { mutateAsync: sendCode, isPending: isResending } = useSendOtp(kind);
  const email = normalizeEmail(address ?? '');

  const fail = (message: string) => {
    setErrorMessage(message);
    // Why an artist isn't let in may take more room than the card has.
    if (kind === AUTH_ROLES.ARTIST) showFailure(message);
  };

  /** For another try. */
  const forgetFailure = () => {
    setErrorMessage(null);
    dismissNotice();
  };

  const complete = async (otp: string) => {
    if (!email || isLoggingIn) return;
    forgetFailure();
    try {
      const startSession = await login({ email, otp });
      if (navigation.isFocused()) startSession();
    } catch (error) {
      fail(getSignInErrorText(error, t));
    }
    setCode('');
  };

  const resend = async () => {
    if (!email || isResending) return;
    setCode('');
    forgetFailure();
    try {
      await sendCode({ email });
    } catch (error) {
      setCode('');
      fail(explain(error, t('Auth.verifyEmail.errors.resendFailed')));
    }
  };

  return {
    email,
    code,
    setCode,
    errorMessage,
    isLoggingIn,
    isResending,
    complete,
    resend,
  };
}
