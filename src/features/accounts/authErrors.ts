import { explain } from '#/core/api/explain';
import type { TranslationKey } from '#/core/texts/keys';
import type { TranslationFunction } from '#/core/texts/translate';

export const PROFILE_NOT_FOUND_LOGIN_AGAIN = 'Profile not found. Please log in again.';
export const PROFILE_NOT_FOUND_FINISH_SIGNUP = 'Profile not found. Please finish sign up first.';

/** Why a sign-in was turned down. The server's refusals and the app's own checks carry the code as their message. */
const TEXT_BY_CODE = {
  FAN_ROLE_MISMATCH: 'Auth.verifyEmail.errors.notFanAccount',
  ARTIST_ROLE_MISMATCH: 'Auth.artist.verifyEmail.errors.notArtistAccount',
  BRAND_ROLE_MISMATCH: 'Auth.verifyEmail.errors.artistCannotLoginToBrand',
  ACCOUNT_OWNERSHIP_MISMATCH: 'Auth.verifyEmail.errors.accountOwnershipMismatch',
  ACCOUNT_PENDING_APPROVAL: 'Auth.artist.verifyEmail.errors.accountPendingApproval',
  GOOGLE_FAILED: 'Auth.signUp.errors.googleFailed',
  WRONG_CLOCK: 'Auth.verifyEmail.errors.wrongClock',
  INVALID_CREDENTIALS: 'Auth.verifyEmail.errors.invalidCredentials',
} as const satisfies Record<string, TranslationKey>;

export type AuthErrorCode = keyof typeof TEXT_BY_CODE;

export const authError = (code: AuthErrorCode) => new Error(code);

const isAuthErrorCode = (message: string): message is AuthErrorCode => Object.hasOwn(TEXT_BY_CODE, message);

/** Anything that isn't a code is a sentence already, such as the server's about a wrong code. */
export function getSignInErrorText(error: unknown, t: TranslationFunction): string {
  const message = error instanceof Error ? error.message : '';
  if (!message) return t('Auth.verifyEmail.errors.invalidCode');
  return isAuthErrorCode(message) ? t(TEXT_BY_CODE[message]) : explain(error);
}
