import { useEffect } from 'react';
import { create } from 'zustand';
import { DEVICE_PLAIN_KEYS } from '#/core/constants/storageKeys';
import { plainStorage } from '#/core/storage/plainStorage';

const KEY = DEVICE_PLAIN_KEYS.RECENT_SEARCHES;
const MAX_RECENT_SEARCHES = 10;

type Searches = readonly string[];

/** Newest first. They belong to the phone: whoever signs out leaves them. */
export const useRecentSearchesStore = create<{ recentSearches: Searches; isLoaded: boolean }>(() => ({
  recentSearches: [],
  isLoaded: false,
}));

export function useRecentSearches() {
  const { recentSearches } = useRecentSearchesStore();
  useEffect(() => {
    void loadSearches();
  }, []);
  return recentSearches.slice(0, MAX_RECENT_SEARCHES);
}

/** Moves a text that is there already to the top, written as it was typed now. */
export function addRecentSearch(typed: string): Promise<void> {
  const text = typed.trim();
  return text ? change((searches) => withSearch(searches, text)) : Promise.resolve();
}

export function removeRecentSearch(text: string): Promise<void> {
  return change((searches) => withoutSearch(searches, text));
}

export async function clearRecentSearches(): Promise<void> {
  useRecentSearchesStore.setState({ recentSearches: [], isLoaded: true });
  try {
    await plainStorage.removeItem(KEY);
  } catch (error) {
    console.error('Failed to clear recent searches from storage:', error);
  }
}

const withoutSearch = (searches: Searches, text: string) =>
  searches.filter((other) => other.toLowerCase() !== text.trim().toLowerCase());

const withSearch = (searches: Searches, text: string) =>
  [text, ...withoutSearch(searches, text)].slice(0, MAX_RECENT_SEARCHES);

/** What is stored isn't replaced before it has been read: until then a change is kept here alone. */
async function change(next: (searches: Searches) => Searches): Promise<void> {
  await loadSearches();
  const { recentSearches, isLoaded } = useRecentSearchesStore.getState();
  const changed = next(recentSearches);
  useRecentSearchesStore.setState({ recentSearches: changed });
  if (!isLoaded) return;
  try {
    await plainStorage.setItem(KEY, JSON.stringify(changed));
  } catch (error) {
    console.error('Failed to save recent searches to storage:', error);
  }
}

let loading: Promise<void> | null = null;

/** After a failure, the next one who asks tries again. */
async function loadSearches(): Promise<void> {
  if (useRecentSearchesStore.getState().isLoaded) return;
  loading ??= readSearches().finally(() => {
    loading = null;
  });
  await loading;
}

async function readSearches(): Promise<void> {
  let text: string | null;
  try {
    text = await plainStorage.getItem(KEY);
  } catch (error) {
    console.error('Failed to load recent searches from storage:', error);
    return;
  }
  useRecentSearchesStore.setState(({ recentSearches, isLoaded }) =>
    // Emptied meanwhile.
    isLoaded ? {} : { recentSearches: recentSearches.reduceRight(withSearch, parse(text)), isLoaded: true },
  );
}

function parse(text: string | null): Searches {
  try {
    const stored: unknown = text === null ? [] : JSON.parse(text);
    if (!Array.isArray(stored)) return [];
    return stored.filter((entry) => typeof entry === 'string' && entry.trim() !== '');
  } catch (error) {
    console.error('Failed to load recent searches from storage:', error);
    return [];
  }
}
