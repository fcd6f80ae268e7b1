import {
  formatCompetitionDeadline,
  formatCompetitionRemainingTime,
  isCompetitionDeadlinePassed,
} from './timing';

const at = (...[year, month, ...rest]: [number, number, number, number?, number?, number?, number?]) =>
  new Date(year, month - 1, ...rest);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  [at(2025, 6, 8, 23, 59, 59, 999), '2025-06-10', { timeLeft: '2d 0h 0m', ended: false, isUrgent: false }],
  [at(2025, 6, 8, 18, 52, 0), '2025-06-10', { timeLeft: '2d 5h 7m', ended: false, isUrgent: false }],
  [at(2025, 6, 10, 12), '2025-06-10', { timeLeft: '11:59:59', ended: false, isUrgent: true }],
  [at(2025, 6, 10, 23, 59, 59, 500), '2025-06-10', { timeLeft: '00:00:00', ended: false, isUrgent: true }],
  [at(2025, 6, 11), '2025-06-10', { timeLeft: 'Ended', ended: true, isUrgent: false }],
  [at(2025, 6, 1), 'next week', { timeLeft: 'Ended', ended: true, isUrgent: false }],
  [at(2025, 6, 1), undefined, { timeLeft: 'Ended', ended: true, isUrgent: false }],
])('at %p a competition until %p has left', (now, endDate, countdown) => {
  jest.setSystemTime(now);
  expect(formatCompetitionRemainingTime(endDate)).toEqual(countdown);
});

it.each([
  ['2025-06-10', 'June 10, 2025', false],
  ['2025-06-09', 'June 9, 2025', true],
  ['next week', 'next week', false],
  [null, '', false],
])('on June 10, the deadline %p reads %p and has passed: %p', (endDate, text, isPassed) => {
  jest.setSystemTime(at(2025, 6, 10, 23, 59));
  expect(formatCompetitionDeadline(endDate)).toBe(text);
  expect(isCompetitionDeadlinePassed(endDate)).toBe(isPassed);
});
