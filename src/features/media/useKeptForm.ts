import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { messageOf } from '#/core/api/messageOf';
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { initializeOnce } from '#/core/startup/initializeOnce';
import { createPersistedStore } from '#/core/storage/persistedStore';
import { withoutLostFiles } from './files/formFiles';

/** By their names, what stood in the open forms when the app was put away. */
type Forms = Readonly<Record<string, unknown>>;

const store = createPersistedStore({
  key: SECURE_STORE_KEYS.OPEN_FORMS,
  name: 'Open forms',
  initial: { forms: {} as Forms },
  restore: ({ forms }) => (typeof forms === 'object' && forms !== null ? { forms: forms as Forms } : null),
  actions: () => ({}),
});

const restoreForms = initializeOnce(store.hydrate, 'Open forms could not be restored');

const keepForm = (name: string, written: unknown) =>
  store.useStore.setState(({ forms }) => ({ forms: { ...forms, [name]: written } }));

function forgetForm(name: string) {
  const { [name]: written, ...others } = store.useStore.getState().forms;
  if (written !== undefined) store.useStore.setState({ forms: others });
}

/**
 * State for what somebody writes into a form, null until they do. It outlives the app, which Android ends when it is put
 * away, also for a camera or a picker that lies over it. It must be the same after its way through JSON.
 *
 * The form of a `name` is open. Once it has none, or its screen is left, what was written is over.
 */
export function useKeptForm<Written extends object>(name: string | null) {
  const [written, setWritten] = useState<Written | null>(null);
  const keep = useEffectEvent(() => {
    if (name !== null && written) keepForm(name, written);
  });
  const isOpen = useEffectEvent(() => name !== null);

  useEffect(() => {
    if (name === null) return;
    let isAway = false;
    const find = async () => {
      await restoreForms();
      const kept = store.useStore.getState().forms[name];
      if (!kept) return;
      const found = await withoutLostFiles(kept as Written);
      setWritten((since) => since ?? found);
    };
    find().catch((error: unknown) => console.warn('A kept form could not be read', messageOf(error)));
    const changes = AppState.addEventListener('change', (state) => {
      isAway = state !== 'active';
      if (isAway) keep();
    });
    return () => {
      changes.remove();
      // Android may take the screens down while the app is away, and that is no farewell.
      if (!isAway || !isOpen()) forgetForm(name);
    };
  }, [name]);

  return [written, setWritten] as const;
}
