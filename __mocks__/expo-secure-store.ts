const entries = new Map<string, string>();

export const getItemAsync = jest.fn(async (key: string) => entries.get(key) ?? null);
export const setItemAsync = jest.fn(async (key: string, text: string) => void entries.set(key, text));
export const deleteItemAsync = jest.fn(async (key: string) => void entries.delete(key));
