import { nextActiveCard } from './activeCard';

it.each([
  ['the first card in view', null, ['a', 'b'], 'a'],
  ['the active one, also when one above it comes into view', 'b', ['a', 'b'], 'b'],
  ['the next one, once less than half of it is left', 'a', ['b', 'c'], 'b'],
  ['none, when none is half in view', 'a', [], null],
])('active is %s', (_, activeId, idsInView, expected) => {
  expect(nextActiveCard(activeId, idsInView)).toBe(expected);
});
