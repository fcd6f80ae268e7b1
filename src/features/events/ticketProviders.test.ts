/*
 * Pins down which typed links become providers and which are dropped without an error.
 */
import { ticketProvidersOf } from './ticketProviders';

test.each([
  ['billet.example/maren', 'billet.example', 'https://billet.example/maren'],
  [' HTTP://www.Billet.example?a=1#b ', 'billet.example', 'http://www.billet.example/?a=1#b'],
  ['billet.example:8080/x', 'billet.example', 'https://billet.example:8080/x'],
  ['https://known.example@other.example/', 'other.example', 'https://other.example/'],
  ['known.example:secret@other.example', undefined, undefined],
])('%s leads to %s', (link, name, url) => {
  expect(ticketProvidersOf([link])).toEqual(name ? [{ name, url }] : []);
});

// Other schemes, empty text, a bare word and a missing host all give nothing.
test.each([
  'javascript:alert(1)',
  'JavaScript://a.example/%0aalert(1)',
  'tel:112',
  'file:///a.b',
  '',
  'tickets',
  'https://',
])('nothing opens %s', (link) => expect(ticketProvidersOf([link])).toEqual([]));
