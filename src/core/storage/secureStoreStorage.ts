import { secureStorage } from '#/platform/secureStorage';

const lastOperation = new Map<string, Promise<unknown>>();

/** Operations on one key run one after the other, in the order in which they were asked for. */
function inOrder<Result>(key: string, operation: () => Promise<Result>): Promise<Result> {
  const previous = lastOperation.get(key) ?? Promise.resolve();
  const result = previous.then(operation, operation);
  lastOperation.set(key, result);
  return result;
}

export const secureStoreStorage = {
  getItem: (key: string): Promise<string | null> => inOrder(key, () => secureStorage.getItem(key)),
  setItem: (key: string, text: string): Promise<void> => inOrder(key, () => secureStorage.setItem(key, text)),
  removeItem: (key: string): Promise<void> => inOrder(key, () => secureStorage.removeItem(key)),
};
