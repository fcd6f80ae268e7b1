/*
 * Hands each text to expo-secure-store under its key; a key that holds nothing reads as null.
 */
import * as SecureStore from 'expo-secure-store';

export const secureStorage = {
  getItem: (key: string): Promise<string | null> => SecureStore.getItemAsync(key),
  setItem: (key: string, text: string): Promise<void> => SecureStore.setItemAsync(key, text),
  removeItem: (key: string): Promise<void> => SecureStore.deleteItemAsync(key),
};
