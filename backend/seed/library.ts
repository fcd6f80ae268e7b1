/*
 * Saves a few pieces of content for one fan, found by how their text or title begins. Posts,
 * songs, albums and videos must be seeded before.
 */
import type { Database } from '../database';
import { profileId } from './accounts';
import { type Age, momentAgo } from './moments';
import { seedId } from './seedId';

/** What Brandon has kept, by the words that it begins with, first saved first. */
const SAVED: [age: Age, beginning: string][] = [
  ['12d', 'One week, one stove'],
  ['9d', 'Night crossing'],
  ['6d', 'Ebb'],
  ['2d 20h', 'The van made it'],
  ['2d', 'Warm-up'],
  ['1d 3h', 'Windows Open'],
  ['2h', 'Koldt vand'],
];

export function seedLibrary(database: Database) {
  const { posts, songs, albums, videos } = database;
  const content = [
    ...Array.from(posts, ({ id, text }) => ({ id, name: text })),
    ...Array.from([...songs, ...albums, ...videos], ({ id, title }) => ({ id, name: title })),
  ];
  for (const [age, beginning] of SAVED) {
    // The first match wins, and posts come before songs, albums and videos. A reworded title stops
    // the seed with an error rather than leaving a gap.
    const found = content.find(({ name }) => name.startsWith(beginning));
    if (!found) throw new Error(`Nothing in the seed begins with "${beginning}"`);
    database.savedContent.add({
      id: seedId(`saved ${found.id}`),
      profileId: profileId('brandon'),
      contentId: found.id,
      savedAt: momentAgo(age),
    });
  }
}
