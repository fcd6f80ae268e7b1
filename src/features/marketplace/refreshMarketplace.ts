import { refreshQueries } from '#/core/query/refreshQueries';
import { MARKETPLACE_QUERY_KEYS, PITCH_QUERY_KEYS } from './pitches/records';

/**
 * After any change to a pitch or an application: both sides see it in many lists and numbers. Resolves when what is on
 * screen has been asked for again, also when that fails.
 */
export async function refreshMarketplace(): Promise<void> {
  await Promise.all(
    [PITCH_QUERY_KEYS.all, MARKETPLACE_QUERY_KEYS.all].map((queryKey) => refreshQueries({ queryKey })),
  );
}
