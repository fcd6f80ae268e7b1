import { formatEventFormTime, formatEventTimeInput } from './eventTime';

/** One key after the other. What is refused leaves the field as it was. */
const type = (keys: string) =>
  [...keys].reduce((shown, key) => formatEventTimeInput(shown + key) ?? shown, '');

test.each([
  ['25', '2'],
  ['2030', '20:30'],
  ['2360', '23:6'],
  ['9', '9'],
  ['20301', '20:30'],
  ['20.30', '20:30'],
])('typing %s shows %s', (keys, shown) => expect(type(keys)).toBe(shown));

test('a colon goes with the digit behind it', () => {
  expect(formatEventTimeInput('20:')).toBe('20');
});

test.each([
  ['7:30 pm', '19:30'],
  ['12:15 AM', '00:15'],
  ['12:15 pm', '12:15'],
  ['20:30:00', '20:30'],
  ['9', '9'],
  ['', ''],
])('%s is stored as %s', (time, stored) => expect(formatEventFormTime(time)).toBe(stored));
