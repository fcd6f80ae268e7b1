import { useNavigation, useRouter } from 'expo-router';
import { getOnboardingResumeRoute, type OnboardingStep, reachOnboardingStep } from './onboardingStore';

/** Goes on to a step of the onboarding, unless the person has left the screen while it was saving. */
export function useNextStep() {
  const router = useRouter();
  const navigation = useNavigation();

  return (step: OnboardingStep, params?: Record<string, string>) => {
    if (!navigation.isFocused()) return;
    reachOnboardingStep(step);
    router.push({ pathname: getOnboardingResumeRoute(step), params });
  };
}
