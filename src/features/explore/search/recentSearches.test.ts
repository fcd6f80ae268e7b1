import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  addRecentSearch,
  clearRecentSearches,
  removeRecentSearch,
  useRecentSearchesStore,
} from './recentSearches';

const KEY = 'tolvenrik_recent_searches';
const stored = async () => JSON.parse((await AsyncStorage.getItem(KEY)) ?? 'null');
const shown = () => useRecentSearchesStore.getState().recentSearches;
const startAnew = () => useRecentSearchesStore.setState({ recentSearches: [], isLoaded: false });

let error: jest.SpyInstance;
beforeEach(() => {
  error = jest.spyOn(console, 'error').mockImplementation();
});
afterEach(async () => {
  error.mockRestore();
  await clearRecentSearches();
  startAnew();
});

test('keeps ten, each once in any letter case, newest first', async () => {
  await Promise.all(['jazz', '  ', ' Jazz ', ...'abcdefghi'].map(addRecentSearch));
  expect(await stored()).toEqual([...'ihgfedcba', 'Jazz']);
  await addRecentSearch('k');
  await removeRecentSearch('I');
  expect(await stored()).toEqual(['k', ...'hgfedcba']);
  await clearRecentSearches();
  expect(await stored()).toBeNull();
});

test('what is searched before the stored list has come lies on top of it', async () => {
  await AsyncStorage.setItem(KEY, JSON.stringify(['old', 5, ' ', 'older']));
  await addRecentSearch('new');
  expect(await stored()).toEqual(['new', 'old', 'older']);
});

test('a list that cannot be read is not replaced, and comes with the next change', async () => {
  await AsyncStorage.setItem(KEY, '["old"]');
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('busy'));
  await addRecentSearch('first');
  expect(shown()).toEqual(['first']);
  expect(await stored()).toEqual(['old']);
  await addRecentSearch('second');
  expect(await stored()).toEqual(['second', 'first', 'old']);
});

test.each([
  ['{}', 0],
  ['no JSON', 1],
])('a stored value %s counts as an empty list', async (text, logged) => {
  await AsyncStorage.setItem(KEY, text);
  await addRecentSearch('a');
  expect(shown()).toEqual(['a']);
  expect(error).toHaveBeenCalledTimes(logged);
});
