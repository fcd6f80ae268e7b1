import { getApps, initializeApp } from 'firebase/app';
import {
  connectFirestoreEmulator,
  disableNetwork,
  enableNetwork,
  type Firestore,
  getFirestore,
  setLogLevel,
  terminate,
} from 'firebase/firestore';
import { AppState } from 'react-native';
import { getEnv, type SettingName } from '#/core/api/configuration';
import { messageOf } from '#/core/api/messageOf';
import { addCachedNetworkListener, getCachedNetworkState } from '#/core/network/networkState';
import { useSessionStore } from '#/core/session/sessionStore';

// A handle keeps the token that it was opened with, so each session has one of its own.
let current: { token: string; store: Firestore | null } | null = null;

/**
 * The cloud database with the conversations and notifications. Ask for it at each use: it changes with the session,
 * and is null when nobody is signed in or it couldn't be opened.
 */
export function getDocumentStore(): Firestore | null {
  const token = useSessionStore.getState().session?.tokens.accessToken;
  if (token && token !== current?.token) {
    close();
    current = { token, store: open(token) };
  }
  return token ? (current?.store ?? null) : null;
}

/**
 * For listeners: whoever starts them in an effect that depends on it gets new ones with each session. The effect must
 * ask `getDocumentStore` whether it's still the one: a database that has been closed throws.
 */
export const useDocumentStore = (isWanted = true): Firestore | null =>
  useSessionStore(isWanted ? getDocumentStore : nothing);

const nothing = () => null;

useSessionStore.subscribe(({ session }) => {
  if (session?.tokens.accessToken !== current?.token) close();
});

/** Away for longer than this, a phone's connections may be gone without a word. */
const LONG_AWAY_MS = 60_000;

let leftAt: number | null = null;
AppState.addEventListener('change', (state) => {
  if (state !== 'active') {
    leftAt ??= Date.now();
    return;
  }
  if (leftAt !== null && Date.now() - leftAt > LONG_AWAY_MS) void reconnect();
  leftAt = null;
});

let { isOnline: wasOnline } = getCachedNetworkState();
addCachedNetworkListener(({ isOnline }) => {
  if (isOnline && !wasOnline) void reconnect();
  wasOnline = isOnline;
});

/** Only browsers tell the database's client of a network that is back: on a phone it would wait for up to 90 seconds. */
async function reconnect(): Promise<void> {
  const store = current?.store;
  if (!store) return;
  try {
    await disableNetwork(store);
    await enableNetwork(store);
  } catch (error) {
    // The session may have ended meanwhile, and the database with it.
    console.warn('The document database could not be connected anew', messageOf(error));
  }
}

function open(token: string): Firestore | null {
  try {
    // It would warn of each lost connection, and phones lose them all day.
    setLogLevel('error');
    const [existing] = getApps();
    const store = getFirestore(existing ?? initializeApp(readSettings()));
    const [host, port] = getEnv('FIRESTORE_EMULATOR_HOST')?.split(':') ?? [];
    if (host) connectFirestoreEmulator(store, host, Number(port), { mockUserToken: token });
    return store;
  } catch (error) {
    console.error('Failed to initialize Firebase:', messageOf(error));
    return null;
  }
}

function close(): void {
  const store = current?.store;
  current = null;
  if (!store) return;
  terminate(store).catch((error: unknown) => {
    console.error('The document database could not be closed', messageOf(error));
  });
}

function readSettings() {
  return {
    apiKey: required('FIREBASE_API_KEY'),
    authDomain: required('FIREBASE_AUTH_DOMAIN'),
    projectId: required('FIREBASE_PROJECT_ID'),
    storageBucket: required('FIREBASE_STORAGE_BUCKET'),
    messagingSenderId: required('FIREBASE_MESSAGING_SENDER_ID'),
    appId: required('FIREBASE_APP_ID'),
    measurementId: required('FIREBASE_MEASUREMENT_ID'),
  };
}

function required(name: SettingName): string {
  const value = getEnv(name);
  if (!value) throw new Error(`${name} is not set.`);
  return value;
}
