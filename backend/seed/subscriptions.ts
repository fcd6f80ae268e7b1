import type { Database } from '../database';
import { profileId } from './accounts';
import { momentAgo } from './moments';
import { seedId } from './seedId';

/** Of the two artists named Juno Brask, Brandon follows both and subscribes to one. */
const SUBSCRIPTIONS: Record<string, string[]> = {
  brandon: ['junobrask', 'marenskov'],
  frejalund: ['marenskov', 'juno.brask.jazz', 'tidevandtrio'],
  'mikkel.holm': ['stormelg'],
  aisharahman: ['amaradelorme'],
};

const MONTH_MS = 30 * 86_400_000;

export function seedSubscriptions(database: Database) {
  for (const [subscriber, artists] of Object.entries(SUBSCRIPTIONS)) {
    const userId = database.profiles.get(profileId(subscriber))?.userId ?? '';
    artists.forEach((artist, index) => {
      const periodStart = momentAgo(`${3 + index * 5}d`);
      database.subscriptions.add({
        id: seedId(`subscription ${subscriber} ${artist}`),
        userId,
        artistProfileId: profileId(artist),
        periodStart,
        periodEnd: new Date(Date.parse(periodStart) + MONTH_MS).toISOString(),
        cancelAtPeriodEnd: false,
      });
    });
  }
}
