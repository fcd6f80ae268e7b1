import { Database } from '../database';
import type { DocumentStore } from '../docstore';
import { seedAccounts } from './accounts';
import { seedGenres } from './genres';

/** What every start and every reset begin with. */
export function seededDatabase(): Database {
  const database = new Database();
  seedGenres(database);
  seedAccounts(database);
  return database;
}

export function seedDocuments(_documents: DocumentStore) {}
