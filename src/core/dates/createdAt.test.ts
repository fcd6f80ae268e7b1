import { parseCreatedAtMs, sortByCreatedAtDesc, toIsoCreatedAt } from './createdAt';
import { inTimeZone } from './testTimeZone';

const TIME = Date.UTC(2024, 4, 1, 10, 20, 30);

it.each([
  ['seconds', TIME / 1000],
  ['milliseconds', TIME],
  ['digits', `${TIME / 1000}`],
  ['a date', new Date(TIME)],
  ['ISO text', '2024-05-01T10:20:30.000Z'],
  ['a space, no zone', ' 2024-05-01 10:20:30 '],
  ['a space and Z', '2024-05-01 10:20:30Z'],
  ['a space and an offset', '2024-05-01 12:20:30+02:00'],
  ['an offset without a colon', '2024-05-01 06:20:30 -0400'],
  ['an offset of hours alone', '2024-05-01 12:20:30+02'],
  ['nested records', { createdAt: { $date: '2024-05-01T10:20:30Z' } }],
])('reads one time alike from %s', (_form, value) => {
  expect(inTimeZone('Asia/Tokyo', () => parseCreatedAtMs(value))).toBe(TIME);
});

it('keeps milliseconds and drops finer fractions', () => {
  expect(parseCreatedAtMs('2024-05-01 10:20:30.123456')).toBe(TIME + 123);
});

it('takes 10^12 and more for milliseconds', () => {
  expect([parseCreatedAtMs(1e12), parseCreatedAtMs(1e12 - 1)]).toEqual([1e12, (1e12 - 1) * 1000]);
});

it.each([
  null,
  undefined,
  '',
  ' null ',
  'undefined',
  'soon',
  Number.NaN,
  new Date(Number.NaN),
  { $date: null },
  {},
  true,
])('gives 0 for %p', (value) => {
  expect(parseCreatedAtMs(value)).toBe(0);
});

it('gives every record a time', () => {
  jest.useFakeTimers({ now: TIME });
  expect(toIsoCreatedAt(null)).toBe('2024-05-01T10:20:30.000Z');
  expect(toIsoCreatedAt(TIME / 1000 - 30)).toBe('2024-05-01T10:20:00.000Z');
});

it('sorts the newest first, unknown times last, equal times as they were', () => {
  const items = [
    ['unknown', 'soon'],
    ['a', '2024-05-01'],
    ['b', '2024-05-01'],
    ['newest', TIME],
  ];
  const sorted = sortByCreatedAtDesc(items, ([, createdAt]) => createdAt);
  expect(sorted.map(([name]) => name)).toEqual(['newest', 'a', 'b', 'unknown']);
});
