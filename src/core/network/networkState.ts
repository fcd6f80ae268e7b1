import { onlineManager } from '@tanstack/react-query';
import { AppState } from 'react-native';
import { messageOf } from '#/core/api/messageOf';
import { type NetworkReading, readNetwork, watchNetwork } from '#/platform/network';

export interface NetworkState {
  isOnline: boolean;
  /** Online, but over a link that is slow or costs money. */
  isPoorConnection: boolean;
  /** Offline for so long that what is shown wants a refresh on return. */
  isPersistentOffline: boolean;
  type: string | null;
}

export const CELLULAR_CONNECTION_TYPES = ['CELLULAR', 'BLUETOOTH', 'WIMAX'];

const OFFLINE_GRACE_PERIOD_MS = 180_000;

// Online until the system says otherwise.
let state: NetworkState = { isOnline: true, isPoorConnection: false, isPersistentOffline: false, type: null };
let updates = 0;
let offlineSince: number | null = null;
let graceTimer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<(state: NetworkState) => void>();

export const getCachedNetworkState = (): NetworkState => state;

export function addCachedNetworkListener(listener: (state: NetworkState) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Tells each time that the connection comes back after it was lost. */
export function onReconnect(listener: () => void): () => void {
  let wasOnline = state.isOnline;
  return addCachedNetworkListener(({ isOnline }) => {
    const isBack = isOnline && !wasOnline;
    wasOnline = isOnline;
    if (isBack) listener();
  });
}

/** An answer of the back end also proves that we're online: who gets one says so here. */
export function setCachedNetworkState(change: Partial<NetworkState> & { isOnline: boolean }): void {
  updates += 1;
  if (change.isOnline) {
    clearTimeout(graceTimer);
    offlineSince = null;
  } else if (offlineSince === null) {
    offlineSince = Date.now();
    graceTimer = setTimeout(endGracePeriod, OFFLINE_GRACE_PERIOD_MS);
  }
  const isPersistentOffline = offlineSince !== null && Date.now() - offlineSince >= OFFLINE_GRACE_PERIOD_MS;
  state = { ...state, ...change, isPersistentOffline };
  onlineManager.setOnline(state.isOnline);
  for (const listener of listeners) {
    try {
      listener(state);
    } catch (error) {
      console.error('A network listener failed', messageOf(error));
    }
  }
}

/** Asks the system. Its answer is dropped when something newer has been heard meanwhile. */
export async function refreshCachedNetworkState(): Promise<NetworkState> {
  const updatesBefore = updates;
  try {
    const reading = await readNetwork();
    if (updates === updatesBefore) applyReading(reading);
  } catch {
    // What is known stands.
  }
  return state;
}

/** Follows the system's news, and asks again whenever the app comes back to the foreground. */
export function trackNetwork(): () => void {
  refreshCachedNetworkState();
  const stopWatching = watchNetwork(applyReading);
  const subscription = AppState.addEventListener('change', (appState) => {
    if (appState === 'active') refreshCachedNetworkState();
  });
  return () => {
    stopWatching();
    subscription.remove();
  };
}

function applyReading(reading: NetworkReading): void {
  const type: string | null = reading.type ?? null;
  const isOnline = reading.isConnected !== false && type !== 'NONE';
  const isPoorConnection = isOnline && type !== null && CELLULAR_CONNECTION_TYPES.includes(type);
  setCachedNetworkState({ isOnline, isPoorConnection, type });
}

async function endGracePeriod(): Promise<void> {
  await refreshCachedNetworkState();
  // The system may not have answered, and an offline device may send no further news.
  if (!state.isOnline && !state.isPersistentOffline) setCachedNetworkState({ isOnline: false });
}
