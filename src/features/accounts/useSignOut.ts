import { dismissToDomainSelection } from '#/core/navigation/back';
import { clearSavedSession } from '#/core/session/sessionStore';
import { resetSavedOnboarding } from './onboarding/onboardingStore';

/** Signed out at once; resolves when nothing of the person is stored any more. */
async function signOut(): Promise<void> {
  const removal = clearSavedSession();
  resetSavedOnboarding();
  dismissToDomainSelection();
  await removal;
}

export function useSignOut() {
  return { signOut };
}
