/*
 * Checks how counts are shortened, at the borders between plain numbers, thousands and millions,
 * and where rounding surprises.
 */
import { formatCount } from './formatCount';

// toFixed rounds the stored binary number: 1.05 lies just above the half and 1.15 just below, so
// both read 1.1k. 999,999 is still below a million, so it is divided by 1000 and rounds up to
// 1000k. Negative numbers are below 1000 and stay whole.
test.each([
  [999, '999'],
  [1000, '1k'],
  [1050, '1.1k'],
  [1150, '1.1k'],
  [999_999, '1000k'],
  [1_000_000, '1M'],
  [2_500_000, '2.5M'],
  [-1500, '-1500'],
])('%i reads "%s"', (count, text) => expect(formatCount(count)).toBe(text));
