import { graphqlRequest } from '#/core/api/graphql';
import type {
  ApiArtistSignUpInput,
  ApiFanLoginInput,
  ApiGoogleLoginInput,
  ApiOtpInput,
  ApiSignUpInput,
} from '#/core/api/operations.generated';
import { isArtistRole, isBrandUser, isFanRole } from '#/core/session/roles';
import type { Session } from '#/core/session/sessionStore';
import { authError, PROFILE_NOT_FOUND_FINISH_SIGNUP, PROFILE_NOT_FOUND_LOGIN_AGAIN } from './authErrors';
import {
  ARTIST_ACCOUNT_VALIDATION_MUTATION,
  ARTIST_LOGIN_MUTATION,
  ARTIST_SETUP_MUTATION,
  B2B_LOGIN_MUTATION,
  B2B_SEND_OTP_MUTATION,
  B2B_SETUP_MUTATION,
  FAN_LOGIN_MUTATION,
  FAN_SETUP_MUTATION,
  FINISH_ARTIST_SIGN_UP_MUTATION,
  FINISH_FAN_SIGN_UP_MUTATION,
  GOOGLE_LOGIN_MUTATION,
  SEND_OTP_MUTATION,
} from './documents';
import { getProfileToSetUp } from './onboarding/profileInSetup';
import type {
  ArtistApplication,
  ArtistLoginResult,
  ArtistSetup,
  B2bSetup,
  BrandLoginResult,
  FanSetUp,
  LoginResult,
} from './records';

export const normalizeEmail = (email: string) => email.trim().toLowerCase();

export async function sendFanOtp(input: ApiOtpInput) {
  return (await graphqlRequest(SEND_OTP_MUTATION, { input })).otpSend;
}

export async function b2bSendOtp(input: ApiOtpInput) {
  return (await graphqlRequest(B2B_SEND_OTP_MUTATION, { input })).b2bSendOtp;
}

export async function fanLogin({ email, otp }: ApiFanLoginInput): Promise<LoginResult> {
  const input = { email: normalizeEmail(email), otp };
  const answer = checkSession((await graphqlRequest(FAN_LOGIN_MUTATION, { input })).fanLogin);
  checkOwner(answer, input.email);
  return checkFan(answer);
}

export async function b2bLogin({ email, otp }: ApiFanLoginInput): Promise<BrandLoginResult> {
  const input = { email: normalizeEmail(email), otp };
  const answer = checkSession((await graphqlRequest(B2B_LOGIN_MUTATION, { input })).b2bLogin);
  checkOwner(answer, input.email);
  return checkBrand(answer);
}

export async function artistLogin({ email, otp }: ApiFanLoginInput): Promise<ArtistLoginResult> {
  const input = { email: normalizeEmail(email), otp };
  const answer = checkSession((await graphqlRequest(ARTIST_LOGIN_MUTATION, { input })).artistLogin);
  checkOwner(answer, input.email);
  return checkArtist(answer);
}

export async function googleLogin(input: ApiGoogleLoginInput): Promise<ArtistLoginResult> {
  const answer = checkSession((await graphqlRequest(GOOGLE_LOGIN_MUTATION, { input })).googleLogin);
  if (isArtistRole(input.userType)) return checkArtist(answer);
  return isBrandUser(input.userType) ? checkBrand(answer) : checkFan(answer);
}

export async function finishFanSignUp(input: ApiSignUpInput) {
  return (await graphqlRequest(FINISH_FAN_SIGN_UP_MUTATION, { input })).fanSignUp;
}

export async function finishArtistSignUp(input: ApiArtistSignUpInput) {
  return (await graphqlRequest(FINISH_ARTIST_SIGN_UP_MUTATION, { input })).artistSignUp;
}

export async function fanSetUp(fields: FanSetUp) {
  const input = { ...fields, profileId: await requireProfileToSetUp() };
  return (await graphqlRequest(FAN_SETUP_MUTATION, { input })).fanSetUp;
}

export async function artistSetup(fields: ArtistSetup) {
  const input = { ...fields, profileId: await requireProfileToSetUp() };
  return (await graphqlRequest(ARTIST_SETUP_MUTATION, { input })).artistSetup;
}

export async function b2bSetup(fields: B2bSetup) {
  const profileId = await requireProfileToSetUp(PROFILE_NOT_FOUND_LOGIN_AGAIN);
  return (await graphqlRequest(B2B_SETUP_MUTATION, { input: { ...fields, profileId } })).b2bSetup;
}

export async function submitArtistAccountValidation(application: ArtistApplication) {
  const input = { ...application, profileId: await requireProfileToSetUp() };
  return (await graphqlRequest(ARTIST_ACCOUNT_VALIDATION_MUTATION, { input })).artistAccountValidation;
}

async function requireProfileToSetUp(message: string = PROFILE_NOT_FOUND_FINISH_SIGNUP): Promise<string> {
  const profileId = await getProfileToSetUp();
  if (!profileId) throw new Error(message);
  return profileId;
}

/** Any part of the session may be missing. */
type SignInAnswer = { [Part in keyof Session]: Session[Part] | null };

// No caller ever stores a session that fails one of these checks.

function checkSession<Answer extends SignInAnswer>(answer: Answer | null): Answer & Session {
  if (!answer?.user?.id || !answer.tokens?.accessToken) throw authError('INVALID_CREDENTIALS');
  return { ...answer, user: answer.user, tokens: answer.tokens };
}

function checkOwner({ user }: LoginResult, email: string): void {
  if (normalizeEmail(user.email ?? '') !== email) {
    throw authError('ACCOUNT_OWNERSHIP_MISMATCH');
  }
}

function checkFan<Answer extends LoginResult>(answer: Answer): Answer {
  if (!isFanRole(answer.user.role)) throw authError('FAN_ROLE_MISMATCH');
  return answer;
}

function checkBrand<Answer extends LoginResult>(answer: Answer): Answer {
  if (!isBrandUser(answer.user.role)) throw authError('BRAND_ROLE_MISMATCH');
  return answer;
}

function checkArtist(answer: ArtistLoginResult): ArtistLoginResult {
  if (!isArtistRole(answer.user.role)) throw authError('ARTIST_ROLE_MISMATCH');
  if (!answer.isNewUser && answer.isAccountValidation && !answer.isVerified) {
    throw authError('ACCOUNT_PENDING_APPROVAL');
  }
  return answer;
}
