import { useMutation } from '@tanstack/react-query';
import { trackMobileSignup } from '#/core/analytics/analytics';
import { canceledError } from '#/core/api/appError';
import { messageOf } from '#/core/api/messageOf';
import type { ApiArtistSignUpInput, ApiSignUpInput } from '#/core/api/operations.generated';
import { requireNoRefusal } from '#/core/api/requireSuccess';
import { saveOnboardingProfileId } from '#/core/session/onboardingProfileId';
import { rememberPerson } from '#/core/session/personLeaves';
import { updateSavedUser, useSessionStore } from '#/core/session/sessionStore';
import { PROFILE_NOT_FOUND_LOGIN_AGAIN } from '../authErrors';
import { ONBOARDING_STEPS, type OnboardingStep, setSavedOnboardingStep } from '../onboarding/onboardingStore';
import { saveProfileInSetup } from '../onboarding/profileInSetup';
import { recordWithConsent } from '../recordWithConsent';
import { finishArtistSignUp, finishFanSignUp } from '../service';

/** Makes the fan's profile; the root navigator then opens the next step. */
export function useFinishFanSignUp() {
  return useMutation({
    mutationKey: ['auth', 'finish-fan-sign-up'],
    mutationFn: (input: ApiSignUpInput) => finishFanSignUp(input).then(requireProfile),
    onSuccess: (profileId) => {
      saveOnboardingProfileId(profileId).catch((error: unknown) => {
        console.error('The onboarding profile id could not be stored', messageOf(error));
      });
      enterProfile(profileId, ONBOARDING_STEPS.NOTIFICATIONS);
      recordSignUp(profileId);
    },
  });
}

/**
 * Makes an artist profile. After a new artist's own one, the root navigator opens the next step; a further one leaves
 * session and step alone, and the screen goes on by itself.
 */
export function useFinishArtistSignUp({ isFurther }: { isFurther: boolean }) {
  return useMutation({
    mutationKey: ['auth', 'finish-artist-sign-up'],
    mutationFn: (input: ApiArtistSignUpInput) => finishArtistSignUp(input).then(requireProfile),
    onSuccess: async (profileId) => {
      const isStillHere = rememberPerson();
      await (isFurther ? saveProfileInSetup(profileId) : saveOnboardingProfileId(profileId));
      if (!isStillHere()) throw canceledError();
      if (!isFurther) enterProfile(profileId, ONBOARDING_STEPS.ARTIST_SIGN_UP_SUCCESS);
      recordSignUp(profileId);
    },
  });
}

function requireProfile(answer: Awaited<ReturnType<typeof finishFanSignUp>>): string {
  const { profileId } = requireNoRefusal(answer);
  if (!profileId) throw new Error(PROFILE_NOT_FOUND_LOGIN_AGAIN);
  return profileId;
}

/** In one go: a profile without a step counts as the end of the onboarding. */
function enterProfile(profileId: string, nextStep: OnboardingStep): void {
  setSavedOnboardingStep(nextStep);
  updateSavedUser({ profileId });
}

function recordSignUp(profileId: string): void {
  const user = useSessionStore.getState().session?.user;
  if (user) recordWithConsent(() => trackMobileSignup({ userId: user.id, role: user.role, profileId }));
}
