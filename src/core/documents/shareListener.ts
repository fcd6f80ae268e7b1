interface Listener {
  holders: number;
  stop: () => void;
}

const listeners = new WeakMap<object, Map<string, Listener>>();

/** Starts a listener for the first who wants it, and ends it after the last. The answer lets go of it. */
export function shareListener(store: object, name: string, start: () => () => void): () => void {
  const ofStore = listeners.get(store) ?? new Map<string, Listener>();
  listeners.set(store, ofStore);
  const listener = ofStore.get(name) ?? { holders: 0, stop: start() };
  ofStore.set(name, listener);
  listener.holders += 1;

  return () => {
    listener.holders -= 1;
    if (listener.holders > 0) return;
    ofStore.delete(name);
    listener.stop();
  };
}
