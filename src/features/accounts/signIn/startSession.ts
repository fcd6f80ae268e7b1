import { trackMobileLogin } from '#/core/analytics/analytics';
import { messageOf } from '#/core/api/messageOf';
import { isTokenExpired } from '#/core/session/accessToken';
import { clearOnboardingProfileId, saveOnboardingProfileId } from '#/core/session/onboardingProfileId';
import { AUTH_ROLES } from '#/core/session/roles';
import { getSavedSession, setSavedSession } from '#/core/session/sessionStore';
import { authError } from '../authErrors';
import { ONBOARDING_STEPS, type OnboardingStep, setSavedOnboardingStep } from '../onboarding/onboardingStore';
import type { ArtistLoginResult, BrandLoginResult, LoginResult } from '../records';
import { recordWithConsent } from '../recordWithConsent';

// Whoever signs in this way goes nowhere by themselves: the root navigator opens the screen of the step.

export function startFanSession(answer: LoginResult): void {
  start(answer, answer.isNewUser ? ONBOARDING_STEPS.FINISH_SIGN_UP : ONBOARDING_STEPS.COMPLETE);
}

export function startArtistSession(answer: ArtistLoginResult): void {
  start(answer, getArtistStep(answer));
}

export function startBrandSession(answer: BrandLoginResult): void {
  const user = { ...answer.user, role: AUTH_ROLES.BRAND };
  start({ ...answer, user }, answer.isSetup ? ONBOARDING_STEPS.COMPLETE : ONBOARDING_STEPS.NOTIFICATIONS);
}

function getArtistStep({ isNewUser, isAccountValidation, isSetup }: ArtistLoginResult): OnboardingStep {
  if (isNewUser) return ONBOARDING_STEPS.ARTIST_FINISH_SIGN_UP;
  if (!isAccountValidation) return ONBOARDING_STEPS.ARTIST_SIGN_UP_SUCCESS;
  return isSetup ? ONBOARDING_STEPS.COMPLETE : ONBOARDING_STEPS.NOTIFICATIONS;
}

/** Session and step change in one go: in between, the navigator would see somebody signed in at the wrong step. */
function start({ user, tokens }: LoginResult, step: OnboardingStep): void {
  // The phone's clock is so far ahead that the session would end at once.
  if (isTokenExpired(tokens.accessToken)) throw authError('WRONG_CLOCK');
  setSavedSession({ user, tokens });
  setSavedOnboardingStep(step);
  const stored = user.profileId ? saveOnboardingProfileId(user.profileId) : clearOnboardingProfileId();
  stored.catch((error: unknown) => {
    console.error('The onboarding profile id could not be stored', messageOf(error));
  });
}

/** Only who signs in with a code is counted. */
export function countCodeSignIn({ isNewUser }: LoginResult): void {
  const user = getSavedSession()?.user;
  if (!user) return;
  const { id: userId, role, profileId } = user;
  recordWithConsent(() => trackMobileLogin({ userId, role, profileId }, isNewUser));
}
