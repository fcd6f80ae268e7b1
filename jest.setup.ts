// What the phone's modules do natively is replaced here, once for all tests.

jest.mock('expo-secure-store', () => {
  // One map backs the three functions, so an entry outlives the test that stored it unless it is
  // deleted; a missing key gives null.
  const entries = new Map<string, string>();
  return {
    getItemAsync: jest.fn(async (key: string) => entries.get(key) ?? null),
    setItemAsync: jest.fn(async (key: string, text: string) => void entries.set(key, text)),
    deleteItemAsync: jest.fn(async (key: string) => void entries.delete(key)),
  };
});

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ type: 'WIFI', isConnected: true }),
  // Callers can remove their listener, but it is never called: the network stays as it is above.
  addNetworkStateListener: () => ({ remove: () => {} }),
}));

jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => jest.requireActual('react-native-reanimated/mock'));

// The mock is that file's default export, so it is unwrapped for named imports to find its
// members.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
