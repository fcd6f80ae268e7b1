import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { messageOf } from '#/core/api/messageOf';
import { isUnderWay } from '#/core/api/underWay';
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { onPersonLeaves } from '#/core/session/personLeaves';
import { useSessionStore } from '#/core/session/sessionStore';
import { initializeOnce } from '#/core/startup/initializeOnce';
import { createPersistedStore } from '#/core/storage/persistedStore';
import { withoutLostFiles } from './files/formFiles';

/**
 * By their persons and names, what stood in the open forms when the app was put away or the session ran out, and in those
 * that were left while they were sent.
 */
type Forms = Readonly<Record<string, unknown>>;

const store = createPersistedStore({
  key: SECURE_STORE_KEYS.OPEN_FORMS,
  name: 'Open forms',
  initial: { forms: {} as Forms },
  actions: () => ({}),
});

const restoreForms = initializeOnce(store.hydrate, 'Open forms could not be restored');

const keepForm = (key: string, written: unknown) =>
  store.useStore.setState(({ forms }) => ({ forms: { ...forms, [key]: written } }));

function forgetForm(key: string) {
  const { [key]: written, ...others } = store.useStore.getState().forms;
  if (written !== undefined) store.useStore.setState({ forms: others });
}

/**
 * State for what somebody writes into a form, null until they do. It outlives a session that runs out, but not a
 * sign-out, and the app: Android ends it when it is put away, also for a camera or a picker that lies over it. So it
 * must be the same after its way through JSON.
 *
 * The form of a `name` is open. Once it has none, or its screen is left, what was written is over: unless it is just
 * being sent, by a `useSubmission` that is `about` the same name. Then the words wait, and `forget` is called once they have
 * arrived, also by who has left.
 *
 * Changes lie over `initial`, field by field, and so does what was kept: an earlier version of the app may not have known
 * all fields. `change(null)` is for who takes everything back.
 */
export function useKeptForm<Written extends object>(name: string | null, initial: Written) {
  const [written, setWritten] = useState<Written | null>(null);
  const [userId] = useState(() => useSessionStore.getState().session?.user.id);
  const keep = useEffectEvent((key: string) => {
    if (name !== null && written) keepForm(key, written);
  });
  const restore = useEffectEvent((kept: Written) => setWritten((since) => since ?? { ...initial, ...kept }));
  const isOpen = useEffectEvent(() => name !== null);
  const hasArrived = useRef(false);

  useEffect(() => {
    if (name === null) return;
    const key = `${userId} ${name}`;
    let isAway = false;
    const find = async () => {
      await restoreForms();
      const kept = store.useStore.getState().forms[key];
      if (!kept) return;
      restore(await withoutLostFiles(kept as Written));
    };
    find().catch((error: unknown) => console.warn('A kept form could not be read', messageOf(error)));
    const stopFollowing = store.useStore.subscribe(({ forms }, { forms: former }) => {
      // The same form, left while it was sent, has arrived. Or it was left on another screen, which ends nothing here.
      if (former[key] && !forms[key] && isUnderWay(name) && !hasArrived.current) setWritten(null);
    });
    const changes = AppState.addEventListener('change', (state) => {
      isAway = state !== 'active';
      if (isAway) keep(key);
    });
    const forgetPerson = onPersonLeaves((_, mayReturn) => {
      isAway = mayReturn;
      if (mayReturn) keep(key);
    });
    return () => {
      stopFollowing();
      changes.remove();
      forgetPerson();
      if (isOpen() && isUnderWay(name)) return keep(key);
      // The screens may also go while the person is away, and that is no farewell.
      if (!isAway || !isOpen()) forgetForm(key);
    };
  }, [name, userId]);

  const change = (changes: Partial<Written> | ((now: Written) => Partial<Written>) | null) =>
    setWritten((before) => {
      if (changes === null) return null;
      const now = before ?? initial;
      return { ...now, ...(typeof changes === 'function' ? changes(now) : changes) };
    });

  const forget = () => {
    hasArrived.current = true;
    forgetForm(`${userId} ${name}`);
  };

  return [written, change, forget] as const;
}
