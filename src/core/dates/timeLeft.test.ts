import { getTimeLeft } from './timeLeft';

const NOW = Date.parse('2026-03-05T12:00:00.000Z');
beforeEach(() => jest.useFakeTimers({ now: NOW }));

test.each([
  [90_061_000, '1d 1h 1m', false],
  [86_400_000, '1d 0h 0m', false],
  [86_399_999, '23:59:59', true],
  [1, '00:00:00', true],
])('%d ms before the end: %s', (remaining, timeLeft, isUrgent) => {
  const end = new Date(NOW + remaining).toISOString();
  expect(getTimeLeft(end)).toEqual({ timeLeft, isUrgent, ended: false });
});

test.each([new Date(NOW).toISOString(), '2025-01-01T00:00:00Z', 'soon', '', null])('%s has ended', (end) => {
  expect(getTimeLeft(end)).toEqual({ timeLeft: 'Ended', isUrgent: false, ended: true });
});
