import { useNavigation, useRouter } from 'expo-router';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { EMAIL_REGEX } from '#/core/constants/patterns';
import { dismissNotice, showFailure } from '#/core/notices/noticeStore';
import type { AccountKind } from '#/core/session/roles';
import { normalizeEmail } from '../service';
import { codeRoute } from './awaitedCode';
import { useSendOtp } from './mutations';

/** The first step of signing in: an address, to which the back end sends a code. */
export function useEmailForm(kind: AccountKind) {
  const router = useRouter();
  const navigation = useNavigation();
  const [email, setEmail] = useState('');
  const { mutateAsync: sendCode, isPending } = useSendOtp(kind);

  const address = normalizeEmail(email);
  const isValidEmail = EMAIL_REGEX.test(address);

  const continueWithEmail = async () => {
    if (!isValidEmail || isPending) return;
    Keyboard.dismiss();
    dismissNotice();
    try {
      await sendCode({ email: address, expectedRole: kind });
    } catch (error) {
      showFailure(error);
      return;
    }
    if (!navigation.isFocused()) return;
    router.push(codeRoute({ kind, email: address }));
  };

  return {
    email,
    updateEmail: (text: string) => {
      setEmail(text);
      dismissNotice();
    },
    isValidEmail,
    isPending,
    continueWithEmail,
  };
}
