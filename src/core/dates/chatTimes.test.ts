import { chatDayKey, formatChatDayLabel } from './chatTimes';
import { inTimeZone } from './testTimeZone';

// The clocks go forward in the night to Sunday, 29 March.
const NOW = new Date(2026, 2, 31, 9);

it.each([
  [new Date(2026, 2, 31, 0, 0), 'Today, 12:00 am'],
  [new Date(2026, 2, 31, 15, 5), 'Today, 3:05 pm'],
  [new Date(2026, 2, 30, 23, 59), 'Mon at 11:59 pm'],
  [new Date(2026, 2, 25, 12, 0), 'Wed at 12:00 pm'],
  [new Date(2026, 2, 24, 12, 0), 'Mar 24 at 12:00 pm'],
  [new Date(2026, 3, 1, 8, 0), 'Apr 1 at 8:00 am'],
  [null, ''],
])('puts %s under "%s"', (createdAt, label) => {
  expect(formatChatDayLabel(createdAt, NOW)).toBe(label);
});

it('counts a day on which the clocks change as one day', () => {
  const label = inTimeZone('Europe/Copenhagen', () =>
    formatChatDayLabel(new Date(2026, 2, 29, 0, 30), new Date(2026, 2, 30, 0, 10)),
  );
  expect(label).toBe('Sun at 12:30 am');
});

it('gives messages of one day on this phone the same key', () => {
  const evening = '2026-03-05T23:30:00Z';
  const nextMorning = '2026-03-06T07:00:00Z';
  const isSameDay = () => chatDayKey(evening) === chatDayKey(nextMorning);
  expect(inTimeZone('Europe/Copenhagen', isSameDay)).toBe(true);
  expect(inTimeZone('Europe/London', isSameDay)).toBe(false);
  expect(chatDayKey('soon')).toBe('');
});
