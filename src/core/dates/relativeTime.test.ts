import { getTranslationFunction } from '#/core/texts/translate';
import { formatActiveStatus, formatRelativeTimestamp } from './relativeTime';

const NOW = Date.UTC(2026, 2, 5, 12);
const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

beforeEach(() => jest.useFakeTimers({ now: NOW }));

it.each([
  [-MINUTE, 'just now'],
  [59 * SECOND, 'just now'],
  [60 * SECOND, '1 minute ago'],
  [59 * MINUTE, '59 minutes ago'],
  [60 * MINUTE, '1 hour ago'],
  [23 * HOUR, '23 hours ago'],
  [24 * HOUR, '1 day ago'],
  [6 * DAY, '6 days ago'],
  [7 * DAY, '1 week ago'],
  [34 * DAY, '4 weeks ago'],
  [35 * DAY, new Date(NOW - 35 * DAY).toLocaleDateString()],
  [NOW, 'just now'],
])('%i ms ago is "%s"', (age, text) => {
  expect(formatRelativeTimestamp(NOW - age, 'en')).toBe(text);
});

it.each([
  [MINUTE, 'for 1 minut siden'],
  [6 * DAY, 'for 6 dage siden'],
])('%i ms ago is "%s" in Danish', (age, text) => {
  expect(formatRelativeTimestamp(NOW - age, 'da')).toBe(text);
});

it.each([
  [-MINUTE, 'Active now', 'Aktiv nu'],
  [2 * MINUTE - 1, 'Active now', 'Aktiv nu'],
  [2 * MINUTE, 'Active 2m ago', 'Aktiv for 2 min. siden'],
  [59 * MINUTE, 'Active 59m ago', 'Aktiv for 59 min. siden'],
  [60 * MINUTE, 'Active 1h ago', 'Aktiv for 1 t. siden'],
  [24 * HOUR, 'Active yesterday', 'Aktiv i går'],
  [47 * HOUR, 'Active yesterday', 'Aktiv i går'],
  [48 * HOUR, 'Active 2d ago', 'Aktiv for 2 dage siden'],
  [7 * DAY, 'Active recently', 'Aktiv for nylig'],
  [NOW, 'Active recently', 'Aktiv for nylig'],
])('somebody seen %i ms ago is "%s"', (age, english, danish) => {
  expect(formatActiveStatus(NOW - age, getTranslationFunction('en', 'Chats'))).toBe(english);
  expect(formatActiveStatus(NOW - age, getTranslationFunction('da', 'Chats'))).toBe(danish);
});
