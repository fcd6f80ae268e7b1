/*
 * Checks how typed links are accepted, shortened, compared and named.
 */
import { getUrlHostname, isValidUrl, normalizeUrl, shortenUrl } from './urls';

it.each([
  ['luna.example', true],
  ['www.luna.example/songs?id=Ab', true],
  ['HTTPS://luna.example', true],
  ['192.168.0.1', true],
  ['luna', false],
  ['ftp://luna.example', false],
  ['http//luna.example', false],
  ['https://[::1]', false],
  ['not a link.example', false],
  [' ', false],
])('%j as a link: %s', (url, isValid) => {
  expect(isValidUrl(url)).toBe(isValid);
});

it('sends a link short, with the capitals of its ids', () => {
  // Only the host, up to the first `/`, `?` or `#`, is put in small letters.
  expect(shortenUrl(' https://Music.Example/watch?v=dQw4X/ ')).toBe('music.example/watch?v=dQw4X');
});

it('finds that links which differ in scheme, capitals and final slash are the same', () => {
  const links = ['https://Luna.example/Songs/', 'http://luna.example/songs', 'luna.example/Songs'];
  expect(new Set(links.map(normalizeUrl)).size).toBe(1);
  // Just one final slash is taken off.
  expect(normalizeUrl('luna.example//')).toBe('luna.example/');
});

it('names a site by its host', () => {
  expect(getUrlHostname('https://www.Tickets.example:8080/buy?id=1')).toBe('tickets.example:8080');
  // The host ends at `?` even without a slash.
  expect(getUrlHostname('tickets.example?id=1')).toBe('tickets.example');
});
