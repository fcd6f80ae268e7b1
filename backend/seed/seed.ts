/*
 * Builds the starting data in two stages: seededDatabase fills a new database, and seedDocuments
 * then writes conversations and notifications to a separate document store with that database at
 * hand.
 */
import { Database } from '../database';
import type { DocumentStore } from '../docstore';
import { seedAccounts } from './accounts';
import { seedCards } from './cards';
import { seedContent } from './content';
import { seedConversations, seedMessageCredits } from './conversations';
import { seedCrowd } from './crowd';
import { seedGenres } from './genres';
import { seedLibrary } from './library';
import { seedNotifications } from './notifications';
import { seedPayments } from './payments';
import { seedPitches } from './pitches';
import { seedPledges } from './pledges';
import { seedSubscriptions } from './subscriptions';

/** What every start and every reset begin with. For long lists, `FEED_ITEMS` says how many things are published. */
export function seededDatabase(): Database {
  // The order matters: payments and subscriptions look up profiles, so accounts and crowd come
  // before them.
  const database = new Database();
  seedGenres(database);
  seedAccounts(database);
  seedCrowd(database);
  seedSubscriptions(database);
  seedCards(database);
  seedMessageCredits(database);
  seedPayments(database);
  // Without FEED_ITEMS the number is 0.
  seedContent(database, Number(process.env.FEED_ITEMS ?? 0));
  seedLibrary(database);
  seedPitches(database);
  seedPledges(database);
  return database;
}

/**
 * Needs a database that has already been filled.
 */
export function seedDocuments(documents: DocumentStore, database: Database) {
  seedConversations(documents, database);
  seedNotifications(documents, database);
}
