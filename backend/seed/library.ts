import type { Database } from '../database';
import { profileId } from './accounts';
import { seedId } from './seedId';

/** What Brandon has kept, by the words that it begins with. */
const SAVED = [
  'Koldt vand',
  'Windows Open',
  'Warm-up',
  'The van made it',
  'Ebb',
  'Night crossing',
  'One week, one stove',
];

export function seedLibrary(database: Database) {
  const { posts, songs, albums, videos } = database;
  const content = [
    ...Array.from(posts, ({ id, text }) => ({ id, name: text })),
    ...Array.from([...songs, ...albums, ...videos], ({ id, title }) => ({ id, name: title })),
  ];
  SAVED.forEach((beginning) => {
    const found = content.find(({ name }) => name.startsWith(beginning));
    if (!found) throw new Error(`Nothing in the seed begins with "${beginning}"`);
    database.savedContent.add({
      id: seedId(`saved ${found.id}`),
      profileId: profileId('brandon'),
      contentId: found.id,
      savedAt: new Date().toISOString(),
    });
  });
}
