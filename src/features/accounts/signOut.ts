import { dismissToDomainSelection } from '#/core/navigation/back';
import { clearSavedSession } from '#/core/session/sessionStore';
import { sayFarewell } from '#/core/session/signingOut';

/** Signed out at once and back at the account-kind choice; resolves when nothing of the person is stored any more. */
export async function signOut(): Promise<void> {
  sayFarewell();
  const removal = clearSavedSession();
  // The navigator follows the end of a session by itself; this is for somebody who had none any more.
  dismissToDomainSelection();
  await removal;
}

/** For a button, which has nothing to wait for: a failure has been logged, and nobody is signed in any more. */
export function leaveAccount(): void {
  signOut().catch(() => {});
}
