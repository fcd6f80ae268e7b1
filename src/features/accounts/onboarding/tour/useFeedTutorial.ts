import { BOTTOM_TABS } from '#/core/constants/tabs';
import { useBottomNav } from '#/core/navigation/bottomNav';
import { getAccountKind } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useShowTab } from '#/features/tabs/useShowTab';
import { ONBOARDING_STEPS, useOnboarding } from '../onboardingStore';
import { getFeedTutorialSteps } from './tutorialSteps';

/** The end of the onboarding, over the tabs: a welcome, then a card for each tab. */
export function useFeedTutorial() {
  const { user } = useSession();
  const { currentStep, setCurrentStep, completeOnboarding } = useOnboarding();
  const { activeTab, setActiveTab } = useBottomNav();
  const showTab = useShowTab();

  // The shown tab says how far the tour is: a restart begins with the first one.
  const steps = getFeedTutorialSteps(getAccountKind(user?.role));
  const position = steps.findIndex(({ tab }) => tab === activeTab);
  const nextStep = steps[position + 1];

  const finishTutorial = () => {
    completeOnboarding();
    showTab(BOTTOM_TABS.FEED);
  };

  return {
    showWelcome: currentStep === ONBOARDING_STEPS.WELCOME,
    /** Absent while there is no tour. */
    activeTutorialStep: currentStep === ONBOARDING_STEPS.TUTORIAL ? steps[position] : undefined,
    isLastTutorialStep: !nextStep,
    startTutorial: () => {
      setCurrentStep(ONBOARDING_STEPS.TUTORIAL);
      showTab(BOTTOM_TABS.FEED);
    },
    showNextTutorialStep: () => (nextStep ? setActiveTab(nextStep.tab) : finishTutorial()),
    finishTutorial,
  };
}
