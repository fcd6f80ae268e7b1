import type { Database } from '../database';
import { profileId } from './accounts';
import { isInCrowd } from './crowd';
import { momentAgo } from './moments';
import { seedId } from './seedId';

/** Of the two artists named Juno Brask, Brandon follows both and subscribes to one. */
const SUBSCRIPTIONS: Record<string, string[]> = {
  brandon: ['junobrask', 'marenskov'],
  frejalund: ['marenskov', 'juno.brask.jazz', 'tidevandtrio'],
  'mikkel.holm': ['stormelg'],
  aisharahman: ['amaradelorme'],
};

/** Run out by now: they stay in the list, also beside a new one to the same artist. */
const FORMER_SUBSCRIPTIONS: Record<string, string[]> = { brandon: ['marenskov', 'koboltkor'] };

const MONTH_MS = 30 * 86_400_000;

export function seedSubscriptions(database: Database) {
  const subscribe = (userId: string, artistProfileId: string, days: number) => {
    const periodStart = momentAgo(`${days}d`);
    database.subscriptions.add({
      id: seedId(`subscription ${userId} ${artistProfileId} ${days}`),
      userId,
      artistProfileId,
      isFree: false,
      periodStart,
      periodEnd: new Date(Date.parse(periodStart) + MONTH_MS).toISOString(),
      cancelAtPeriodEnd: false,
      invoice: null,
    });
  };

  const subscribeEach = (artistsOf: Record<string, string[]>, days: number) => {
    for (const [subscriber, artists] of Object.entries(artistsOf)) {
      const userId = database.profiles.get(profileId(subscriber))?.userId ?? '';
      artists.forEach((artist, index) => {
        subscribe(userId, profileId(artist), days + index * 5);
      });
    }
  };
  subscribeEach(FORMER_SUBSCRIPTIONS, 90);
  subscribeEach(SUBSCRIPTIONS, 3);
  let count = 0;
  for (const { followerId, artistId } of database.follows) {
    const user = database.users.get(database.profiles.get(followerId)?.userId ?? '');
    // In the crowd, every fourth follower pays.
    if (user && isInCrowd(user) && count++ % 4 === 0) subscribe(user.id, artistId, count % 25);
  }
}
