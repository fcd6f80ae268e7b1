import { useMutation } from '@tanstack/react-query';
import type { ApiFanLoginInput, ApiOtpInput } from '#/core/api/operations.generated';
import { requireNoRefusal } from '#/core/api/requireSuccess';
import type { AccountKind } from '#/core/session/roles';
import type { LoginResult } from '../records';
import { artistLogin, b2bLogin, b2bSendOtp, fanLogin, sendFanOtp } from '../service';
import { countCodeSignIn, startArtistSession, startBrandSession, startFanSession } from './startSession';

/** Sends a code to an address. */
export function useSendOtp(kind: AccountKind) {
  const send = kind === 'brand' ? b2bSendOtp : sendFanOtp;
  return useMutation({ mutationFn: (input: ApiOtpInput) => send(input).then(requireNoRefusal) });
}

type Login = (input: ApiFanLoginInput) => Promise<() => void>;

const LOGINS: Record<AccountKind, Login> = {
  fan: (input) => fanLogin(input).then(startWith(startFanSession)),
  artist: (input) => artistLogin(input).then(startWith(startArtistSession)),
  brand: (input) => b2bLogin(input).then(startWith(startBrandSession)),
};

function startWith<Answer extends LoginResult>(start: (answer: Answer) => void) {
  return (answer: Answer) => () => {
    start(answer);
    countCodeSignIn(answer);
  };
}

/** Answers with what starts the session: whoever has left the screen meanwhile is signed in no more. */
export function useLogin(kind: AccountKind) {
  return useMutation({ mutationFn: LOGINS[kind] });
}
