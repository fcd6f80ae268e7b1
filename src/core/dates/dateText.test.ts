import { parseDateString } from './dateText';

const day = (year: number, month: number, date: number) => new Date(year, month - 1, date);

it.each([
  ['2025-06-10', day(2025, 6, 10)],
  ['2025-6-7', day(2025, 6, 7)],
  // Its instant may lie on another day here: the day that is written counts.
  ['2025-06-10T23:30:00Z', day(2025, 6, 10)],
  ['2025-06-10T00:00:00.000Z', day(2025, 6, 10)],
  ['2025-06-10 12:00:00', day(2025, 6, 10)],
  ['June 10, 2025', day(2025, 6, 10)],
  ['next week', null],
  [' ', null],
  [undefined, null],
])('reads %p as a local day', (text, date) => {
  expect(parseDateString(text)).toEqual(date);
});
