/*
 * Gives a genre its text and background colours from its name alone. Listed names have a fixed
 * pair; others get one from a hash, so they too keep their colours between runs without anything
 * being stored.
 */
import { palette } from '#/design/tokens';

export interface GenreColorScheme {
  /** Of the text. */
  color: string;
  background: string;
}

/**
 * Referred to by position: reordering changes the listed genres, and a new length also moves the
 * hashed ones.
 */
const GENRE_COLOR_PAIRS = [
  { color: palette.blue300, background: palette.blue200 },
  { color: palette.orange600, background: palette.orange100 },
  { color: palette.green200, background: palette.badgeGreenLight },
  { color: palette.red100, background: palette.badgeRedLight },
  { color: palette.yellow100, background: palette.badgeYellowLight },
  { color: palette.purple100, background: palette.badgePurpleLight },
  { color: palette.pink100, background: palette.badgeRedLight },
  { color: palette.blue400, background: palette.badgeBlueLight },
] as const satisfies GenreColorScheme[];

/**
 * Keys must be lower case and trimmed, as the lookup key is.
 */
const GENRE_COLOR_KEYS: Partial<Record<string, number>> = {
  'hip-hop': 0,
  pop: 1,
  electronic: 2,
  indie: 3,
  'r&b': 4,
  rnb: 4,
  jazz: 5,
  blues: 5,
  rock: 1,
  classical: 2,
  reggae: 1,
  country: 2,
  folk: 5,
  metal: 0,
  soul: 1,
  punk: 3,
  gospel: 2,
};

/** A genre has the same colours wherever it is shown. */
export function getGenreColorScheme(name: string): GenreColorScheme {
  const key = name.toLowerCase().trim();
  // Without the own-property check, a name such as "constructor" would find an inherited function
  // instead of an index.
  const known = Object.hasOwn(GENRE_COLOR_KEYS, key) ? GENRE_COLOR_KEYS[key] : undefined;
  return GENRE_COLOR_PAIRS[known ?? hash(key) % GENRE_COLOR_PAIRS.length] ?? GENRE_COLOR_PAIRS[0];
}

/** Only the shift keeps to 32 bits: the sum goes beyond them. */
function hash(key: string): number {
  let sum = 0;
  // Equals 31 * sum plus the character code. "abc" goes 97, 3105, 96354, and 96354 % 8 = 2 picks
  // the third pair.
  for (let index = 0; index < key.length; index += 1) sum = key.charCodeAt(index) + (sum << 5) - sum;
  // A negative sum would give a negative index.
  return Math.abs(sum);
}
