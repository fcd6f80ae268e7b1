// For tests. Whoever imports this needn't tidy up: after each test nobody is signed in, and the clock is the real one.
import { clearSavedSession, type SessionUser, setSavedSession } from '#/core/session/sessionStore';

afterEach(async () => {
  jest.useRealTimers();
  await clearSavedSession();
});

/** Signs somebody in: the fan Anna with her profile, apart from what is given. */
export function signIn(user: Partial<SessionUser> = {}, accessToken = `token of ${user.id ?? 'anna'}`): void {
  setSavedSession({
    user: { id: 'anna', email: 'anna@example.org', role: 'fan', profileId: 'profile of anna', ...user },
    tokens: { accessToken, refreshToken: '' },
  });
}

/** Resolves once everything has run that waits for nothing but its turn, and for the turn that this brings. */
export async function settled(): Promise<void> {
  for (let turn = 0; turn < 5; turn += 1) await new Promise((resolve) => setTimeout(resolve, 0));
}
