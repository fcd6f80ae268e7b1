import { secureStorage } from '#/platform/secureStorage';
import { inOrder } from './inOrder';

export const secureStoreStorage = {
  getItem: (key: string): Promise<string | null> => inOrder(key, () => secureStorage.getItem(key)),
  setItem: (key: string, text: string): Promise<void> => inOrder(key, () => secureStorage.setItem(key, text)),
  removeItem: (key: string): Promise<void> => inOrder(key, () => secureStorage.removeItem(key)),
};
