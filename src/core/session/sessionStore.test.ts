import * as SecureStore from 'expo-secure-store';
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { plainStorage } from '#/core/storage/plainStorage';
import { settled } from '#/core/testing/session';
import { getOnboardingProfileId, saveOnboardingProfileId } from './onboardingProfileId';
import { onPersonLeaves, rememberPerson } from './personLeaves';
import {
  clearSavedSession,
  endLapsedSession,
  getAccessToken,
  getSavedSession,
  hydrateSavedSession,
  type Session,
  setSavedSession,
  updateSavedUser,
  useSessionStore,
} from './sessionStore';

const KEY = 'tolvenrik.session';
const token = (secondsLeft: number) =>
  `header.${btoa(JSON.stringify({ exp: Math.floor(Date.now() / 1000) + secondsLeft }))}.signature`;
const sessionOf = (id: string, secondsLeft = 60): Session => ({
  user: { id, email: `${id}@example.org`, role: 'fan' },
  tokens: { accessToken: token(secondsLeft), refreshToken: 'refresh' },
});
const stored = () => SecureStore.getItemAsync(KEY);

let logged: jest.SpyInstance;
beforeEach(() => {
  logged = jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(async () => {
  logged.mockRestore();
  await clearSavedSession();
});

test('a session survives a restart; one whose token ran out meanwhile does not, nor does its data', async () => {
  const record = (session: Session) => JSON.stringify({ state: { session }, version: 0 });
  await SecureStore.setItemAsync(KEY, record(sessionOf('anna')));
  await hydrateSavedSession();
  expect(getSavedSession()?.user.id).toBe('anna');

  await clearSavedSession();
  await SecureStore.setItemAsync(KEY, record(sessionOf('anna', -1)));
  await saveOnboardingProfileId('profile of anna');
  const seen: (string | null)[] = [];
  const stop = useSessionStore.subscribe((state) => {
    if (state.hasHydrated) seen.push(state.session?.user.id ?? null);
  });
  useSessionStore.getState().setHasHydrated(false);
  await hydrateSavedSession();
  stop();

  expect(seen).toEqual([null]);
  await settled();
  expect(await stored()).toBeNull();
  expect(await getOnboardingProfileId()).toBeNull();
});

test('reading an expired token ends the session', async () => {
  setSavedSession(sessionOf('anna', -1));
  expect(useSessionStore.getState().session).not.toBeNull();
  expect(getAccessToken()).toBeNull();
  expect(useSessionStore.getState().session).toBeNull();
  await settled();
  expect(await stored()).toBeNull();
});

test('a write under way when the session ends does not bring it back', async () => {
  const write = jest.mocked(SecureStore.setItemAsync).getMockImplementation();
  jest.mocked(SecureStore.setItemAsync).mockImplementationOnce(async (...entry) => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    await write?.(...entry);
  });
  setSavedSession(sessionOf('anna'));
  await clearSavedSession();
  expect(await stored()).toBeNull();
});

test("changes of the user keep the rest, and make no one's session out of nothing", () => {
  updateSavedUser({ profileId: 'p' });
  expect(useSessionStore.getState().session).toBeNull();

  const session = sessionOf('anna');
  setSavedSession(session);
  updateSavedUser({ profileId: 'p' });
  expect(getSavedSession()).toEqual({ ...session, user: { ...session.user, profileId: 'p' } });
});

describe('when a person leaves', () => {
  const clear = jest.fn();
  let stop = () => {};
  beforeEach(() => {
    clear.mockReset();
    stop = onPersonLeaves(clear);
  });
  afterEach(() => stop());

  test('data are cleared from A to nobody and from A to B, never when A arrives', async () => {
    const isStillHere = rememberPerson();
    setSavedSession(sessionOf('anna'));
    updateSavedUser({ profileId: 'p' });
    setSavedSession(sessionOf('anna', 120));
    expect(clear).toHaveBeenCalledTimes(0);
    expect(isStillHere()).toBe(true);

    setSavedSession(sessionOf('bo'));
    expect(clear).toHaveBeenCalledTimes(1);
    expect(isStillHere()).toBe(false);

    useSessionStore.getState().clearSession();
    expect(clear).toHaveBeenCalledTimes(2);
    await clearSavedSession();
    expect(clear).toHaveBeenCalledTimes(2);
  });

  test("what is stored of them goes, whoever wrote it and when; the phone's own stays, and their words while they may return", async () => {
    setSavedSession(sessionOf('anna'));
    await SecureStore.setItemAsync(SECURE_STORE_KEYS.ARTIST_GENRE_IDS, '["a"]');
    await SecureStore.setItemAsync(SECURE_STORE_KEYS.APPEARANCE, 'dark');
    await plainStorage.setItem('notifications_cache_anna', '[]');
    await SecureStore.setItemAsync(SECURE_STORE_KEYS.UPLOADS, 'written');
    endLapsedSession();
    await settled();
    expect(await SecureStore.getItemAsync(SECURE_STORE_KEYS.ARTIST_GENRE_IDS)).toBeNull();
    expect(await SecureStore.getItemAsync(SECURE_STORE_KEYS.UPLOADS)).toBe('written');
    setSavedSession(sessionOf('anna'));
    await clearSavedSession();
    expect(await SecureStore.getItemAsync(SECURE_STORE_KEYS.UPLOADS)).toBeNull();
    expect(await SecureStore.getItemAsync(SECURE_STORE_KEYS.APPEARANCE)).toBe('dark');
    expect(await plainStorage.getItem('notifications_cache_anna')).toBeNull();
  });

  test('the onboarding profile id goes, unless the next person has saved one', async () => {
    setSavedSession(sessionOf('anna'));
    await saveOnboardingProfileId('profile of anna');
    setSavedSession(sessionOf('bo'));
    saveOnboardingProfileId('profile of bo');
    await settled();
    expect(await getOnboardingProfileId()).toBe('profile of bo');

    await clearSavedSession();
    expect(await getOnboardingProfileId()).toBeNull();
  });

  test('the session has ended when all have finished; one that fails stops no other and is told', async () => {
    const order: string[] = [];
    clear.mockRejectedValueOnce(new Error('disk full'));
    const stopSlow = onPersonLeaves(async () => {
      await settled();
      order.push('slow one');
    });
    setSavedSession(sessionOf('anna'));

    await expect(clearSavedSession()).rejects.toThrow('disk full');
    stopSlow();

    expect(order).toEqual(['slow one']);
    expect(logged).toHaveBeenCalledWith("A person's data could not be cleared", 'disk full');
    expect(await stored()).toBeNull();
    setSavedSession(sessionOf('bo'));
  });
});
