const lastOperation = new Map<string, Promise<unknown>>();

/** Operations on one entry run one after the other, in the order in which they were asked for. */
function inOrder<Result>(key: string, operation: () => Promise<Result>): Promise<Result> {
  const previous = lastOperation.get(key) ?? Promise.resolve();
  const result = previous.then(operation, operation);
  lastOperation.set(key, result);
  return result;
}

interface Storage<Key extends string> {
  getItem: (key: Key) => Promise<string | null>;
  setItem: (key: Key, text: string) => Promise<void>;
  removeItem: (key: Key) => Promise<void>;
}

/** The same storage, in which nothing overtakes an earlier operation on the same entry. */
export const keepOrder = <Key extends string>(storage: Storage<string>): Storage<Key> => ({
  getItem: (key) => inOrder(key, () => storage.getItem(key)),
  setItem: (key, text) => inOrder(key, () => storage.setItem(key, text)),
  removeItem: (key) => inOrder(key, () => storage.removeItem(key)),
});
