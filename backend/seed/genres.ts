/*
 * Holds the list of genres, the type made from it, and the seeding that stores them.
 */
import type { Database } from '../database';
import { seedId } from './seedId';

export const GENRES = [
  'Pop',
  'Rock',
  'Indie',
  'Singer-songwriter',
  'Hip-hop',
  'R&B',
  'Soul',
  'Electronic',
  'House',
  'Techno',
  'Ambient',
  'Jazz',
  'Folk',
  'Classical',
  'Metal',
  'Punk',
  'Reggae',
  'Latin',
  'Afrobeats',
  'Country',
  'Blues',
  'Choir',
] as const;

export type GenreName = (typeof GENRES)[number];

/**
 * Worked out from the name alone, so a genre can be referred to without a lookup. Renaming one
 * changes its id.
 */
export function genreId(name: GenreName): string {
  return seedId(`genre ${name}`);
}

export function seedGenres({ genres }: Database) {
  for (const name of GENRES) genres.add({ id: genreId(name), name, picture: null });
}
