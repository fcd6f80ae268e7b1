import { create, type StoreApi, type UseBoundStore } from 'zustand';
import { messageOf } from '#/core/api/messageOf';
import { goesWithPerson, PERSONS_SECURE_KEYS, type SecureStoreKey } from '#/core/constants/storageKeys';
import { onPersonLeaves } from '#/core/session/personLeaves';
import { secureStoreStorage } from './secureStoreStorage';

const RECORD_VERSION = 0;

export interface Hydration {
  /** True once the saved record was asked for, whatever came of it. */
  hasHydrated: boolean;
  /** The saved record couldn't be read. What it holds is unknown, so nothing replaces it until the user changes something. */
  readFailed: boolean;
  setHasHydrated: (hasHydrated: boolean) => void;
}

interface Options<Saved extends object, Actions extends object> {
  key: SecureStoreKey;
  /** Names the store in the log: "Session" gives "Session hydration failed". */
  name: string;
  initial: Saved;
  /**
   * Checks what was read, which lies over `initial` field by field. Null means that it isn't such a record. Left out: a
   * field of another type than in `initial` begins anew, which only does where none of them is null.
   */
  restore?: (saved: Record<string, unknown>) => Saved | null;
  actions: (set: (change: Partial<Saved>) => void, get: () => Saved) => Actions;
}

export interface PersistedStore<Saved extends object, Actions extends object> {
  useStore: UseBoundStore<StoreApi<Saved & Actions & Hydration>>;
  /**
   * Loads the saved record; what was changed before it arrived stays.
   * `check` may correct what was loaded before anybody sees the store as hydrated.
   */
  hydrate: (check?: () => void) => Promise<void>;
  /** Back to the initial state, and the record is gone when the promise resolves. */
  clear: () => Promise<void>;
}

/**
 * A store whose fields in `initial` survive a restart. Every change is written at once, in order. With a person's key
 * it empties itself when they leave.
 */
export function createPersistedStore<Saved extends object, Actions extends object>({
  key,
  name,
  initial,
  restore = (saved) => withTypesOf(initial, saved),
  actions,
}: Options<Saved, Actions>): PersistedStore<Saved, Actions> {
  type State = Saved & Actions & Hydration;
  const savedKeys = Object.keys(initial) as (keyof Saved)[];

  const useStore = create<State>()((set, get) => ({
    ...initial,
    ...actions((change) => set(change as Partial<State>), get),
    hasHydrated: false,
    readFailed: false,
    setHasHydrated: (hasHydrated: boolean) => set({ hasHydrated } as Partial<State>),
  }));

  const savedPart = (): Saved => {
    const state = useStore.getState();
    return Object.fromEntries(savedKeys.map((field) => [field, state[field]])) as Saved;
  };
  const record = (saved: Saved) => JSON.stringify({ state: saved, version: RECORD_VERSION });

  // The text that storage is known or meant to hold; only a different one is written.
  let storedText = record(initial);
  let isReading = false;
  let clearings = 0;

  const write = () => {
    const text = record(savedPart());
    if (isReading || text === storedText) return;
    storedText = text;
    secureStoreStorage.setItem(key, text).catch((error: unknown) => {
      if (storedText === text) storedText = '';
      console.error(`${name} could not be saved`, messageOf(error));
    });
  };
  useStore.subscribe(write);

  const hydrate = async (check?: () => void) => {
    isReading = true;
    const clearingsBefore = clearings;
    let loaded: Partial<State> = {};
    try {
      const text = await secureStoreStorage.getItem(key);
      if (text !== null && clearings === clearingsBefore) {
        const saved = parseRecord(text, initial, restore);
        const current = savedPart();
        const unchanged = savedKeys.filter((field) => Object.is(current[field], initial[field]));
        loaded = Object.fromEntries(unchanged.map((field) => [field, saved[field]])) as Partial<State>;
        storedText = text;
      }
    } catch (error) {
      console.error(`${name} hydration failed`, messageOf(error));
      loaded = { readFailed: true } as Partial<State>;
    }
    isReading = false;
    useStore.setState(loaded);
    check?.();
    useStore.setState({ hasHydrated: true } as Partial<State>);
  };

  const clear = () => {
    clearings += 1;
    // The empty state is written first: should the removal fail, the old record is gone all the same.
    useStore.setState(initial as unknown as Partial<State>);
    return secureStoreStorage.removeItem(key);
  };

  const isPersons = Object.values<SecureStoreKey>(PERSONS_SECURE_KEYS).includes(key);
  if (isPersons) {
    onPersonLeaves((_, mayReturn) => {
      if (goesWithPerson(key, mayReturn)) return clear();
    });
  }

  return { useStore, hydrate, clear };
}

/** A record of an older version may lack what this one knows: that begins anew, and the rest stays as it was. */
function parseRecord<Saved extends object>(
  text: string,
  initial: Saved,
  restore: (saved: Record<string, unknown>) => Saved | null,
): Saved {
  const record: unknown = JSON.parse(text);
  if (isObject(record) && isObject(record.state) && (record.version ?? RECORD_VERSION) === RECORD_VERSION) {
    const { state } = record;
    const saved = Object.keys(initial).some((field) => field in state) && restore({ ...initial, ...state });
    if (saved) return saved;
  }
  throw new Error('The saved record has an unknown form.');
}

const withTypesOf = <Saved extends object>(initial: Saved, saved: Record<string, unknown>): Saved => {
  const fields = Object.entries(initial).map(([field, value]) => {
    const found = saved[field];
    return [field, found !== null && typeof found === typeof value ? found : value];
  });
  return Object.fromEntries(fields);
};

function isObject(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
