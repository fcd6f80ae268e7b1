import {
  type DehydratedState,
  dehydrate,
  hydrate,
  type InfiniteData,
  type Query,
  type QueryClient,
  type QueryKey,
} from '@tanstack/react-query';
import Constants from 'expo-constants';
import { AppState } from 'react-native';
import { messageOf } from '#/core/api/messageOf';
import { QUERY_KEYS } from '#/core/constants/queryKeys';
import { PERSONS_PLAIN_KEYS } from '#/core/constants/storageKeys';
import { pictureByName, pictureName } from '#/core/images/shippedPictures';
import { rememberPerson } from '#/core/session/personLeaves';
import { useSessionStore } from '#/core/session/sessionStore';
import { plainStorage } from '#/core/storage/plainStorage';

const KEY = PERSONS_PLAIN_KEYS.QUERY_CACHE;
const PERSISTED_ROOTS: unknown[] = [QUERY_KEYS.FEED, QUERY_KEYS.PROFILE];
const DEBOUNCE_MS = 1000;
/** Plain storage can't give back an entry of more than about 2 MB. */
const MAX_PAGES = 3;
/** Where records hold a picture: an address, or the handle of one that ships with the app. */
const PICTURE_FIELDS = ['avatar', 'cover', 'imageUrl', 'images', 'participantAvatars', 'profilePicture'];

/** What is stored are the screens' own records: those of another version may lack what this one draws. */
const VERSION = Constants.expoConfig?.version;

interface Snapshot {
  version?: string;
  userId: string;
  cache: DehydratedState;
}

const isPersisted = (key: QueryKey) => PERSISTED_ROOTS.includes(key[0]);
/** Also when the last try to renew it has failed: that is when it is needed at the next start. */
const isWorthStoring = ({ queryKey, state }: Query) => isPersisted(queryKey) && state.data !== undefined;
/** Whether the cache may hold answers of the last run. */
let hasRestored = false;

const currentUserId = () => useSessionStore.getState().session?.user.id;

/** Shows a person's last answers again after a restart. Never fails: the worst outcome is an empty cache. */
export async function restoreQueryCache(client: QueryClient): Promise<void> {
  const isStillHere = rememberPerson();
  try {
    const text = await plainStorage.getItem(KEY);
    if (!text) return;
    const { version, userId, cache }: Snapshot = JSON.parse(text, revivePictures);
    if (!isStillHere() || version !== VERSION || userId !== currentUserId()) return;
    for (const { state } of cache.queries) {
      // Addresses of media may have run out: shown at once, asked for anew by the first screen that uses them.
      Object.assign(state, { isInvalidated: true, status: 'success', error: null });
    }
    hydrate(client, cache);
    hasRestored = true;
  } catch (error) {
    console.warn('Stored answers could not be restored', messageOf(error));
  }
}

/** Where drawing fails, they may be the cause: asks for all of them anew. False when there were none. */
export function dropRestoredAnswers(client: QueryClient): boolean {
  if (!hasRestored) return false;
  hasRestored = false;
  plainStorage.removeItem(KEY).catch((error: unknown) => {
    console.warn('Stored answers could not be removed', messageOf(error));
  });
  void client.resetQueries({ predicate: ({ queryKey }) => isPersisted(queryKey) });
  return true;
}

/** Stores what is cached now. A removal asked for later also removes this. */
export function persistQueryCache(client: QueryClient): void {
  const userId = currentUserId();
  if (!userId) return;
  const cache = dehydrate(client, {
    shouldDehydrateQuery: isWorthStoring,
    shouldDehydrateMutation: () => false,
    serializeData: withFirstPages,
  });
  const text = JSON.stringify({ version: VERSION, userId, cache } satisfies Snapshot, namePictures);
  plainStorage.setItem(KEY, text).catch((error: unknown) => {
    console.warn('Answers could not be stored', messageOf(error));
  });
}

/** Stores the cache a second after the last of several changes, and at once when the app leaves the foreground. */
export function setupQueryPersistence(client: QueryClient): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const persist = () => {
    clearTimeout(timer);
    timer = undefined;
    persistQueryCache(client);
  };

  const persistSoon = () => {
    clearTimeout(timer);
    timer = setTimeout(persist, DEBOUNCE_MS);
  };

  // What was asked for ahead may have come already.
  if (client.getQueryCache().getAll().some(isWorthStoring)) persistSoon();
  const unsubscribe = client.getQueryCache().subscribe(({ type, query }) => {
    if (isPersisted(query.queryKey) && ['added', 'updated', 'removed'].includes(type)) persistSoon();
  });
  const subscription = AppState.addEventListener('change', (appState) => {
    if (timer && appState !== 'active') persist();
  });
  return () => {
    clearTimeout(timer);
    unsubscribe();
    subscription.remove();
  };
}

function withFirstPages(data: unknown): unknown {
  const { pages, pageParams } = (data ?? {}) as Partial<InfiniteData<unknown>>;
  if (!Array.isArray(pages) || !pageParams) return data;
  return { pages: pages.slice(0, MAX_PAGES), pageParams: pageParams.slice(0, MAX_PAGES) };
}

// A picture's handle is the bundler's and means another picture in the next build, so it's stored by name.
function namePictures(field: string, value: unknown): unknown {
  if (!PICTURE_FIELDS.includes(field)) return value;
  return Array.isArray(value) ? value.map(namePicture) : namePicture(value);
}

function namePicture(picture: unknown): unknown {
  const name = pictureName(picture);
  return name ? { shippedPicture: name } : picture;
}

function revivePictures(_field: string, value: unknown): unknown {
  const isNamed = typeof value === 'object' && value !== null && 'shippedPicture' in value;
  return isNamed ? pictureByName(String(value.shippedPicture)) : value;
}
