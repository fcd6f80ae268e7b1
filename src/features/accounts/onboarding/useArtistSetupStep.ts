import { useRouter } from 'expo-router';
import { ROUTES } from '#/core/navigation/routes';
import type { ArtistSetup } from '../records';
import { useArtistSetup } from './mutations';
import { ONBOARDING_STEPS, type OnboardingStep, setSavedOnboardingStep } from './onboardingStore';
import { getSavedArtistSetupDraft } from './setupDrafts';
import { useNextStep } from './useNextStep';

/**
 * For the steps after the profile set-up: sends it again with what is new, and goes on. Where it is missing, the person
 * is led back to it: no step can do without.
 */
export function useArtistSetupStep() {
  const router = useRouter();
  const { mutateAsync: setUp } = useArtistSetup();
  const goOn = useNextStep();

  return async (additions: ArtistSetup, next: OnboardingStep) => {
    const draft = await getSavedArtistSetupDraft();
    if (draft?.bio) {
      await setUp({ ...draft, ...additions });
      goOn(next);
    } else {
      setSavedOnboardingStep(ONBOARDING_STEPS.ARTIST_PROFILE_SETUP);
      router.replace(ROUTES.ONBOARDING_ARTIST_PROFILE_SETUP);
    }
  };
}
