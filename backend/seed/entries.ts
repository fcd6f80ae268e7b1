/*
 * Enters fans with a picture in a competition, spreads their entries over the time since it
 * opened, and gives each one reactions. It needs the users and profiles first, and at least one
 * entry.
 */
import type { Position } from '../content/access';
import type { Database } from '../database';
import type { SeededCompetition } from './competitions';
import { seedReactions } from './reactions';
import { seedId } from './seedId';

/** Fans who take part, one after the other. */
export function seedEntries(
  database: Database,
  { id: competitionId, createdAt }: Position,
  { entries, entered, hasFavourite = false }: Pick<SeededCompetition, 'entries' | 'entered' | 'hasFavourite'>,
) {
  const fans = database.profiles.filter(
    ({ userId, picture }) => picture !== null && database.users.get(userId)?.role === 'fan',
  );
  const opened = Date.parse(createdAt);
  // Four steps stay free at the end: 14 entries in 18 days come a day apart, the last one four
  // days ago.
  const step = (Date.now() - opened) / (entries + 4);
  fans.slice(-entries).forEach(({ id: profileId }, index) => {
    const file = entered[index % entered.length] ?? '';
    const entry = {
      id: seedId(`entry ${competitionId} ${profileId}`),
      createdAt: new Date(opened + step * (index + 1)).toISOString(),
    };
    // A file with neither of these endings counts as audio.
    const method = file.endsWith('.jpg') ? 'PHOTO' : file.endsWith('.mp4') ? 'VIDEO' : 'AUDIO';
    database.competitionEntries.add({ ...entry, competitionId, profileId, file, method });
    seedReactions(database, 'ENTRY', entry, { isFavourite: hasFavourite && index === entries - 1 });
  });
}
