import { useRouter } from 'expo-router';
import { ROUTES } from '#/core/navigation/routes';
import { activateArtistAccount } from '#/features/accounts/artistAccounts';
import { ONBOARDING_STEPS, setSavedOnboardingStep } from '#/features/accounts/onboarding/onboardingStore';
import { getProfileToSetUp } from '#/features/accounts/onboarding/profileInSetup';

/** The end of an artist's own set-up: the profile that was set up is in use from here on. */
export function useFinishPayoutSetup() {
  const router = useRouter();
  return async () => {
    const profileId = await getProfileToSetUp();
    if (profileId) await activateArtistAccount(profileId);
    setSavedOnboardingStep(ONBOARDING_STEPS.FOLLOW_ARTIST);
    router.replace(ROUTES.FOLLOW_ARTIST);
  };
}
