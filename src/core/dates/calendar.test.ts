import { formatDateDDMMYY, formatDateMMDDYY, getCalendarDays, toDateString } from './calendar';
import { inTimeZone } from './testTimeZone';

it.each([
  ['February 2026 fills four weeks', 2026, 1, 28, 0, 28],
  ['August 2026 begins on a Saturday', 2026, 7, 42, 6, 31],
  ['February 2028 has a leap day', 2028, 1, 35, 2, 29],
])('%s', (_name, year, month, cellCount, emptyCells, lastDay) => {
  const days = getCalendarDays(year, month);
  expect(days).toHaveLength(cellCount);
  expect(days.indexOf(1)).toBe(emptyCells);
  expect(Math.max(...days.map(Number))).toBe(lastDay);
});

it('writes a chosen day as that day, wherever it is chosen', () => {
  for (const timeZone of ['America/New_York', 'Europe/Copenhagen', 'Pacific/Auckland']) {
    expect(inTimeZone(timeZone, () => toDateString(new Date(2026, 2, 5)))).toBe('2026-03-05');
  }
});

it('shows a date in the forms', () => {
  const date = new Date(2026, 2, 5);
  expect([formatDateDDMMYY(date), formatDateMMDDYY(date)]).toEqual(['05 / 03 / 26', '03/05/26']);
});
