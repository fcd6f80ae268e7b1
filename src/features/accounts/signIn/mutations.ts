import { useMutation } from '@tanstack/react-query';
import { trackMobileLogin } from '#/core/analytics/analytics';
import type { ApiFanLoginInput, ApiOtpInput } from '#/core/api/operations.generated';
import { requireSuccess } from '#/core/api/requireSuccess';
import { AUTH_ROLES } from '#/core/session/roles';
import type { LoginResult } from '../records';
import { recordWithConsent } from '../recordWithConsent';
import { artistLogin, b2bLogin, b2bSendOtp, fanLogin, sendFanOtp } from '../service';
import { startArtistSession, startBrandSession, startFanSession } from './startSession';

/** For fans and artists. */
export function useSendOtp() {
  return useMutation({
    mutationKey: ['auth', 'send-fan-otp'],
    mutationFn: (input: ApiOtpInput) => sendFanOtp(input).then(requireSuccess),
  });
}

export function useB2bSendOtp() {
  return useMutation({
    mutationKey: ['auth', 'send-b2b-otp'],
    mutationFn: (input: ApiOtpInput) => b2bSendOtp(input).then(requireSuccess),
  });
}

export function useFanLogin() {
  return useMutation({
    mutationKey: ['auth', 'fan-login'],
    mutationFn: (input: ApiFanLoginInput) => fanLogin(input),
    onSuccess: (answer) => {
      startFanSession(answer);
      recordLogin(answer);
    },
  });
}

export function useArtistLogin() {
  return useMutation({
    mutationKey: ['auth', 'artist-login'],
    mutationFn: (input: ApiFanLoginInput) => artistLogin(input),
    onSuccess: (answer) => {
      startArtistSession(answer);
      recordLogin(answer);
    },
  });
}

export function useB2bLogin() {
  return useMutation({
    mutationKey: ['auth', 'b2b-login'],
    mutationFn: (input: ApiFanLoginInput) => b2bLogin(input),
    onSuccess: (answer) => {
      startBrandSession(answer);
      recordLogin(answer, AUTH_ROLES.BRAND);
    },
  });
}

function recordLogin({ user, isNewUser }: LoginResult, role = user.role): void {
  const { id: userId, profileId } = user;
  recordWithConsent(() => trackMobileLogin({ userId, role, profileId }, isNewUser));
}
