// A browser has no secure storage: any script of the page can read this. Good enough to try the app with.
export const secureStorage = {
  getItem: async (key: string): Promise<string | null> => localStorage.getItem(key),
  setItem: async (key: string, text: string): Promise<void> => localStorage.setItem(key, text),
  removeItem: async (key: string): Promise<void> => localStorage.removeItem(key),
};
