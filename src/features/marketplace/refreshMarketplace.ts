import { queryClient } from '#/core/query/queryClient';
import { refreshQueries } from '#/core/query/refreshQueries';
import { MARKETPLACE_QUERY_KEYS, PITCH_QUERY_KEYS } from './pitches/records';

const ROOTS = [PITCH_QUERY_KEYS.all, MARKETPLACE_QUERY_KEYS.all];

/**
 * After any change to a pitch or an application: both sides see it in many lists and numbers. Resolves when what is on
 * screen has been asked for again, also when that fails. Nobody waits for that who has done something.
 */
export async function refreshMarketplace(): Promise<void> {
  await Promise.all(ROOTS.map((queryKey) => refreshQueries({ queryKey })));
}

type Cached = { id?: unknown; pages?: Cached[] } | null | undefined;

/** What has been done with a pitch or an application shows at once, wherever that is known. Null: it is gone. `refreshMarketplace` follows. */
export function showInMarketplace(id: string, change: object | null): void {
  const isIt = (record: Cached) => record?.id === id;
  /** In a record, a list of them, or a list in pages. */
  const changeIn = (cached: Cached | Cached[]): unknown => {
    if (Array.isArray(cached)) return cached.filter((record) => change || !isIt(record)).map(changeIn);
    if (cached?.pages) return { ...cached, pages: changeIn(cached.pages) };
    return isIt(cached) ? { ...cached, ...change } : cached;
  };
  for (const queryKey of ROOTS) {
    queryClient.setQueriesData<Cached>({ queryKey }, (cached) => changeIn(cached) as Cached);
  }
}
