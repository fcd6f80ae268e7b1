/*
 * Follows a picture's address to what is made of it: a source for image views, a list key, a
 * storage key, or the outside address wrapped in it. Sources are kept in a map of the module that
 * outlasts a test, so identity is compared within one test.
 */
import { imageKeyFromUrl } from './imageKey';
import { extractImageKey, getImageSource, isLocalMediaUri, resolveProfilePictureUrl } from './imageSource';

it('gives the same record for the same address', () => {
  const source = getImageSource('https://cdn.example/a.png');
  expect(source).toEqual({ uri: 'https://cdn.example/a.png' });
  // The padded address is trimmed before the map is asked, so it finds the record made above.
  expect(getImageSource(' https://cdn.example/a.png ')).toBe(source);
});

it('passes on what is a source already, and nothing for nothing', () => {
  const source = { uri: 'file:///a.png' };
  expect([getImageSource(7), getImageSource(source)]).toEqual([7, source]);
  expect([getImageSource(' '), getImageSource(null)]).toEqual([undefined, undefined]);
  expect([extractImageKey(source, 0), extractImageKey(7, 0)]).toEqual(['file:///a.png', '0']);
});

it.each([
  ['file:///a.png', true],
  ['content://media/1', true],
  ['HTTPS://cdn.example/a.png', false],
  [' ', false],
  [undefined, false],
])('%s lies on this phone: %s', (uri, isLocal) => {
  expect(isLocalMediaUri(uri)).toBe(isLocal);
});

// The match ends at `?`, so the outer `?w=1` is dropped. `100%.png` can't be decoded and stays as
// it is.
it.each([
  [' https://cdn.example/a.png?w=1 ', 'https://cdn.example/a.png?w=1'],
  ['https://cdn.example/https%3A//outside.example/b%20c.png?w=1', 'https://outside.example/b c.png'],
  ['https://cdn.example/http://outside.example/b.png', 'http://outside.example/b.png'],
  ['https://cdn.example/https%3A//outside.example/100%.png', 'https://outside.example/100%.png'],
  [' ', null],
  [undefined, null],
])('loads the picture %s from %s', (url, resolved) => {
  expect(resolveProfilePictureUrl(url)).toBe(resolved);
});

// `/posts/a.png` has no host: `new URL` throws, and only the leading slash goes.
it.each([
  ['https://cdn.example/posts/a%20b.png?w=1', 'posts/a b.png'],
  ['/posts/a.png', 'posts/a.png'],
  [null, ''],
])('finds the storage key of %s', (url, key) => {
  expect(imageKeyFromUrl(url)).toBe(key);
});
