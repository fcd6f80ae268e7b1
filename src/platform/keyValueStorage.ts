import AsyncStorage from '@react-native-async-storage/async-storage';

/** Plain storage, for what isn't secret. An entry of more than about 2 MB can't be read back on a phone. */
export const keyValueStorage = {
  getItem: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
};
