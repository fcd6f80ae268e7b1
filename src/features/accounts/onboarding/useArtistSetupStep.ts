import { useRouter } from 'expo-router';
import { ROUTES } from '#/core/navigation/routes';
import { useArtistSetup } from './mutations';
import { ONBOARDING_STEPS, type OnboardingStep, setSavedOnboardingStep } from './onboardingStore';
import { type ArtistSetupDraft, getSavedArtistSetupDraft } from './setupDrafts';
import { useArtistSetupDraft } from './useArtistSetupDraft';
import { useNextStep } from './useNextStep';

type Additions = Partial<Pick<ArtistSetupDraft, 'subscriptionAmount' | 'messagesEnabled' | 'bundles'>>;

/**
 * For the steps after the profile set-up: sends it again with what is new, and goes on. Where it is missing, the person
 * is led back to it: no step can do without.
 */
export function useArtistSetupStep() {
  const router = useRouter();
  const { mutateAsync: setUp } = useArtistSetup();
  const goOn = useNextStep();
  const [given, keep] = useArtistSetupDraft();

  const saveStep = async (additions: Additions, next: OnboardingStep) => {
    const draft = await getSavedArtistSetupDraft();
    if (draft?.bio) {
      const { subscriptionAmount, bundles, ...profile } = draft;
      await setUp({ ...profile, ...additions });
      await keep(additions);
      goOn(next);
    } else {
      setSavedOnboardingStep(ONBOARDING_STEPS.ARTIST_PROFILE_SETUP);
      router.replace(ROUTES.ONBOARDING_ARTIST_PROFILE_SETUP);
    }
  };

  return { given, saveStep };
}
