import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { ROUTES, type RoutePath } from '#/core/navigation/routes';
import { type AccountKind, getAccountKind, isArtistRole, isBrandUser } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { createPersistedStore } from '#/core/storage/persistedStore';

/** In their order. */
export const ONBOARDING_STEPS = {
  FINISH_SIGN_UP: 'finishSignUp',
  ARTIST_FINISH_SIGN_UP: 'artistFinishSignUp',
  ARTIST_SIGN_UP_SUCCESS: 'artistSignUpSuccess',
  ARTIST_APPLICATION_RECEIVED: 'artistApplicationReceived',
  NOTIFICATIONS: 'notifications',
  PERSONALIZE: 'personalize',
  GENRES: 'genres',
  ARTIST_PROFILE_SETUP: 'artistProfileSetup',
  ARTIST_SUBSCRIPTION_SETUP: 'artistSubscriptionSetup',
  ARTIST_MESSAGES_SETUP: 'artistMessagesSetup',
  ARTIST_PAYOUTS_SETUP: 'artistPayoutsSetup',
  ARTIST_PAYOUT_ACCOUNT_SETUP: 'artistPayoutAccountSetup',
  ARTIST_PAYOUT_METHOD_DETAILS: 'artistPayoutMethodDetails',
  FOLLOW_ARTIST: 'followArtist',
  WELCOME: 'welcome',
  TUTORIAL: 'tutorial',
  COMPLETE: 'complete',
} as const;

export type OnboardingStep = (typeof ONBOARDING_STEPS)[keyof typeof ONBOARDING_STEPS];

const STEPS = Object.values(ONBOARDING_STEPS);

const ROUTE_BY_STEP: Record<OnboardingStep, RoutePath> = {
  finishSignUp: ROUTES.FINISH_SIGN_UP,
  artistFinishSignUp: ROUTES.ARTIST_FINISH_SIGN_UP,
  artistSignUpSuccess: ROUTES.ARTIST_SIGN_UP_SUCCESS,
  artistApplicationReceived: ROUTES.ARTIST_APPLICATION_RECEIVED,
  notifications: ROUTES.ONBOARDING_NOTIFICATIONS,
  personalize: ROUTES.ONBOARDING_PERSONALIZE,
  genres: ROUTES.ONBOARDING_GENRES,
  artistProfileSetup: ROUTES.ONBOARDING_ARTIST_PROFILE_SETUP,
  artistSubscriptionSetup: ROUTES.ARTIST_SUBSCRIPTION_SETUP,
  artistMessagesSetup: ROUTES.ARTIST_MESSAGES_SETUP,
  artistPayoutsSetup: ROUTES.ARTIST_PAYOUTS_SETUP,
  artistPayoutAccountSetup: ROUTES.ARTIST_PAYOUT_ACCOUNT_SETUP,
  artistPayoutMethodDetails: ROUTES.ARTIST_PAYOUT_METHOD_DETAILS,
  followArtist: ROUTES.FOLLOW_ARTIST,
  // The welcome card and the tour lie over the feed.
  welcome: ROUTES.FEED,
  tutorial: ROUTES.FEED,
  complete: ROUTES.FEED,
};

const isLater = (step: OnboardingStep, other: OnboardingStep) => STEPS.indexOf(step) > STEPS.indexOf(other);

function isOnboardingStep(value: unknown): value is OnboardingStep {
  return typeof value === 'string' && Object.hasOwn(ROUTE_BY_STEP, value);
}

/** The step that the account has reached; a restart resumes there. */
const store = createPersistedStore({
  key: SECURE_STORE_KEYS.ONBOARDING,
  name: 'Onboarding',
  initial: { currentStep: null as OnboardingStep | null },
  // A step that this version doesn't know counts as none.
  restore: ({ currentStep }) => ({ currentStep: isOnboardingStep(currentStep) ? currentStep : null }),
  actions: (set) => ({
    setCurrentStep: (currentStep: OnboardingStep) => set({ currentStep }),
    completeOnboarding: () => set({ currentStep: ONBOARDING_STEPS.COMPLETE }),
  }),
});

export const useOnboardingStore = store.useStore;
export const hydrateSavedOnboarding = store.hydrate;

export const getSavedOnboardingStep = () => useOnboardingStore.getState().currentStep;
export const setSavedOnboardingStep = (step: OnboardingStep) =>
  useOnboardingStore.getState().setCurrentStep(step);

/** In each, something is sent that only this kind of account has. */
const LAST_OPEN_STEP: Record<AccountKind, OnboardingStep> = {
  fan: ONBOARDING_STEPS.FINISH_SIGN_UP,
  artist: ONBOARDING_STEPS.ARTIST_SIGN_UP_SUCCESS,
  brand: ONBOARDING_STEPS.ARTIST_PROFILE_SETUP,
};

/** Whether who took the wrong kind of account can still sign in as another one. */
export function canStartOver(step: OnboardingStep | null, role: string | null | undefined): boolean {
  return step !== null && !isLater(step, LAST_OPEN_STEP[getAccountKind(role)]);
}

/** Who has gone back, and on from there, needn't go through all that lies between once more. */
export function reachOnboardingStep(step: OnboardingStep): void {
  const reached = getSavedOnboardingStep();
  if (!reached || isLater(step, reached)) setSavedOnboardingStep(step);
}

export const completeSavedOnboarding = () => useOnboardingStore.getState().completeOnboarding();

function getFirstStep(role: string | null | undefined): OnboardingStep {
  if (isArtistRole(role)) return ONBOARDING_STEPS.ARTIST_FINISH_SIGN_UP;
  return isBrandUser(role) ? ONBOARDING_STEPS.NOTIFICATIONS : ONBOARDING_STEPS.FINISH_SIGN_UP;
}

/** Where somebody of this role goes on; without a step, at the first one. */
export function getOnboardingResumeRoute(step: OnboardingStep | null, role?: string | null): RoutePath {
  return ROUTE_BY_STEP[step ?? getFirstStep(role)];
}

export function useOnboarding() {
  const { currentStep, hasHydrated, readFailed, setCurrentStep, completeOnboarding } = useOnboardingStore();
  const { user } = useSession();
  return {
    currentStep,
    hasHydrated,
    /** What was saved is unknown: nothing may be concluded from the missing step for good. */
    readFailed,
    resumeRoute: getOnboardingResumeRoute(currentStep, user?.role),
    setCurrentStep,
    completeOnboarding,
  };
}
