import { initializeApp } from 'firebase/app';
import {
  connectFirestoreEmulator,
  disableNetwork,
  enableNetwork,
  getFirestore,
  terminate,
} from 'firebase/firestore';
import { setCachedNetworkState } from '#/core/network/networkState';
import { clearSavedSession, updateSavedUser } from '#/core/session/sessionStore';
import { settled, signIn } from '#/core/testing/session';
import { getDocumentStore } from './documentStore';

jest.mock('firebase/app', () => ({ getApps: jest.fn(() => []), initializeApp: jest.fn() }));
jest.mock('firebase/firestore', () => ({
  getFirestore: jest.fn(() => ({})),
  connectFirestoreEmulator: jest.fn(),
  disableNetwork: jest.fn().mockResolvedValue(undefined),
  enableNetwork: jest.fn().mockResolvedValue(undefined),
  setLogLevel: jest.fn(),
  terminate: jest.fn().mockResolvedValue(undefined),
}));

beforeEach(() => {
  jest.clearAllMocks();
  globalThis.__TOLVENRIK_SETTINGS__ = {
    FIREBASE_API_KEY: 'key',
    FIREBASE_AUTH_DOMAIN: 'domain',
    FIREBASE_PROJECT_ID: 'project',
    FIREBASE_STORAGE_BUCKET: 'bucket',
    FIREBASE_MESSAGING_SENDER_ID: 'sender',
    FIREBASE_APP_ID: 'app',
    FIREBASE_MEASUREMENT_ID: 'measurement',
    FIRESTORE_EMULATOR_HOST: 'localhost:4001',
  };
});

test('each session has one handle of its own, opened with its token and closed at its end', async () => {
  expect(getDocumentStore()).toBeNull();

  signIn({}, 'first');
  const first = getDocumentStore();
  updateSavedUser({ profileId: 'p' });
  expect(getDocumentStore()).toBe(first);
  expect(connectFirestoreEmulator).toHaveBeenCalledWith(first, 'localhost', 4001, { mockUserToken: 'first' });

  signIn({}, 'second');
  expect(terminate).toHaveBeenCalledWith(first);
  const second = getDocumentStore();
  expect(second).not.toBe(first);

  await clearSavedSession();
  expect(terminate).toHaveBeenLastCalledWith(second);
  expect(getDocumentStore()).toBeNull();
  expect(getFirestore).toHaveBeenCalledTimes(2);
});

test('without its settings it stays closed, which is told once', () => {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  globalThis.__TOLVENRIK_SETTINGS__ = {};
  signIn({}, 'token');
  expect(getDocumentStore()).toBeNull();
  expect(getDocumentStore()).toBeNull();
  expect(initializeApp).not.toHaveBeenCalled();
  expect(logged).toHaveBeenCalledTimes(1);
  logged.mockRestore();
});

test('it is connected anew once the network is back', async () => {
  signIn({}, 'token');
  const store = getDocumentStore();
  setCachedNetworkState({ isOnline: true });
  setCachedNetworkState({ isOnline: false });
  expect(disableNetwork).not.toHaveBeenCalled();
  setCachedNetworkState({ isOnline: true });
  await settled();
  expect(jest.mocked(disableNetwork).mock.calls).toEqual([[store]]);
  expect(jest.mocked(enableNetwork).mock.calls).toEqual([[store]]);
});
