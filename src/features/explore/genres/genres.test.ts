/*
 * Checks that colours and slugs stay stable for odd names: other case, outer spaces, encoded or
 * malformed text.
 */
import { palette } from '#/design/tokens';
import { getGenreColorScheme } from './genreColors';
import { findGenreBySlug } from './genreSlug';

// Empty text hashes to 0 and so gets the first pair.
test.each([
  [' Hip-Hop ', palette.blue300],
  ['R&B', palette.yellow100],
  ['abc', palette.green200],
  // Its hash is beyond 32 bits.
  ['afrobeats', palette.red100],
  ['constructor', getGenreColorScheme('CONSTRUCTOR').color],
  ['', palette.blue300],
])('the colour of "%s" is always the same', (name, color) => {
  expect(getGenreColorScheme(name).color).toBe(color);
});

// "100%" can't be decoded and is compared as it stands.
test.each([
  ['r&b', 'R&B'],
  ['r%26b', 'R&B'],
  ['hip%20hop', 'Hip Hop'],
  ['HIP-HOP', 'Hip Hop'],
  ['100%', '100%'],
  ['%', undefined],
  ['jazz', undefined],
  [undefined, undefined],
])('the slug %s leads to %s', (slug, name) => {
  // "Hip Hop" and "hip-hop" share a slug; the first in the list wins.
  const genres = ['R&B', 'Hip Hop', 'hip-hop', '100%'].map((genre) => ({
    id: genre,
    name: genre,
    imageUrl: null,
  }));
  expect(findGenreBySlug(genres, slug)?.name).toBe(name);
});
