import { messageOf } from '#/core/api/messageOf';
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { createPersistedStore } from '#/core/storage/persistedStore';
import { isTokenExpired } from './accessToken';
import { clearPersonsData } from './personLeaves';
// What is stored of a person goes with them.
import './personsEntries';

export interface SessionUser {
  id: string;
  email: string;
  /** As the server gives it: "fan", "artist", "brand" or "b2b", in any letter case. */
  role: string;
  /** Absent until sign-up or set-up has made the profile. */
  profileId?: string | null;
}

export interface Session {
  user: SessionUser;
  tokens: { accessToken: string; refreshToken: string };
}

const store = createPersistedStore({
  key: SECURE_STORE_KEYS.SESSION,
  name: 'Session',
  initial: { session: null as Session | null },
  restore: ({ session }) => (session === null || isSession(session) ? { session } : null),
  actions: (set) => ({
    setSession: (session: Session) => set({ session }),
    clearSession: () => set({ session: null }),
  }),
});

export const useSessionStore = store.useStore;

let clearing = Promise.resolve();
let isEndedByServer = false;

useSessionStore.subscribe(({ session }, { session: former }) => {
  if (!former || former.user.id === session?.user.id) return;
  clearing = clearPersonsData(former.user.id, isEndedByServer);
  // Whoever ends the session hears of a failure; here it's already logged.
  clearing.catch(() => {});
});

export function useSession() {
  const { session, hasHydrated, setSession, clearSession } = useSessionStore();
  return {
    session,
    user: session?.user ?? null,
    accessToken: session?.tokens.accessToken ?? null,
    refreshToken: session?.tokens.refreshToken ?? null,
    /** Also true with an expired token, until a request finds out. */
    isAuthenticated: Boolean(session?.tokens.accessToken),
    hasHydrated,
    setSession,
    clearSession,
  };
}

/** Null when nobody is signed in. Finding an expired token ends the session. */
export function getSavedSession(): Session | null {
  const { session } = useSessionStore.getState();
  if (!session || !isTokenExpired(session.tokens.accessToken)) return session;
  endLapsedSession();
  return null;
}

export function getAccessToken(): string | null {
  return getSavedSession()?.tokens.accessToken ?? null;
}

export function setSavedSession(session: Session): void {
  useSessionStore.getState().setSession(session);
}

export function updateSavedUser(change: Partial<SessionUser>): void {
  const { session, setSession } = useSessionStore.getState();
  if (session) setSession({ ...session, user: { ...session.user, ...change } });
}

/** Nobody is signed in from the call on. Resolves when the stored session and all data of the person are gone. */
export async function clearSavedSession(): Promise<void> {
  // Emptying the store is what starts the clearing, so it stands first.
  const endings = [store.clear(), clearing];
  await Promise.allSettled(endings);
  await Promise.all(endings);
}

export function hydrateSavedSession(): Promise<void> {
  return store.hydrate(() => {
    const { session } = useSessionStore.getState();
    if (session && isTokenExpired(session.tokens.accessToken)) endLapsedSession();
  });
}

/** For a session that the server takes no longer. What the person has written waits for their return. */
export function endLapsedSession(): void {
  isEndedByServer = true;
  clearSavedSession().catch((error: unknown) => {
    console.error('Lapsed session could not be removed', messageOf(error));
  });
  isEndedByServer = false;
}

function isSession(value: unknown): value is Session {
  const { user, tokens } = (value ?? {}) as Partial<Session>;
  return (
    typeof user?.id === 'string' && typeof user.role === 'string' && typeof tokens?.accessToken === 'string'
  );
}
