/*
 * Checks that the list is rotated to begin at the chosen item, that nothing is lost, and that a
 * deleted start gives way to the next older item.
 */
import { startFrom } from './listOrder';

/**
 * `day` has to be a single digit, as the zero before it is fixed.
 */
const item = (id: string, day: number) => ({ id, createdAt: `2026-12-0${day}T12:00:00.000Z` });
const [a, b, c, d] = [item('a', 8), item('b', 6), item('c', 4), item('d', 2)] as const;

test.each([
  ['nothing chosen', [a, b, c, d], null, 'abcd'],
  ['the first', [a, b, c, d], a, 'abcd'],
  ['one in the middle', [a, b, c, d], c, 'cdab'],
  ['one that has been deleted', [a, b, d], c, 'dab'],
  ['the oldest, deleted', [a, b, c], d, 'abc'],
  ['something new at the top', [item('new', 9), a, b, c, d], c, 'cdnewab'],
  ['an empty list', [], c, ''],
])('%s', (_, items, start, order) => {
  expect(
    startFrom(items, start)
      .map(({ id }) => id)
      .join(''),
  ).toBe(order);
});
