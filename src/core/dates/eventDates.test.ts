import { formatApplicationDate, formatDeadlineDate, getDeadlineIsoString } from './deadlines';
import { formatEventDisplayDate, formatEventTime, getEventDateDisplay } from './eventDates';
import { inTimeZone } from './testTimeZone';

it.each(['America/New_York', 'Europe/Copenhagen', 'Pacific/Auckland'])('keeps a day in %s', (timeZone) => {
  inTimeZone(timeZone, () => {
    expect(getEventDateDisplay('2026-03-05')).toMatchObject({
      day: '5',
      month: 'Mar',
      full: 'Thursday, March 5, 2026',
    });
    expect(formatDeadlineDate('2026-03-05')).toBe('March 5, 2026');
    expect(formatApplicationDate('2026-03-05')).toBe('March 5 2026');
  });
});

it.each(['America/New_York', 'Pacific/Auckland'])('an event is on its day in %s, too', (timeZone) => {
  const dates = ['2026-03-05T00:00:00.000Z', '2026-03-05 00:00:00', '2026-03-05T23:30:00Z'];
  const days = inTimeZone(timeZone, () => dates.map((date) => getEventDateDisplay(date).day));
  expect(days).toEqual(['5', '5', '5']);
});

it('names the year of a day that isn’t in this one', () => {
  const year = new Date().getFullYear();
  expect(getEventDateDisplay(`${year}-03-05`).year).toBe('');
  expect(getEventDateDisplay(`${year + 1}-03-05`).year).toBe(String(year + 1));
});

it('shows a moment on the day it has here', () => {
  const show = () => formatApplicationDate('2026-03-05 23:30:00');
  expect(inTimeZone('America/New_York', show)).toBe('March 5 2026');
  expect(inTimeZone('Europe/Copenhagen', show)).toBe('March 6 2026');
});

it('shows a text that is no date as it is', () => {
  expect(getEventDateDisplay('two weeks')).toMatchObject({ day: 'two', month: 'wee', full: 'two weeks' });
  expect(getEventDateDisplay(' ')).toMatchObject({ day: '', month: '', full: '' });
  expect([formatDeadlineDate('soon'), formatDeadlineDate(''), formatDeadlineDate(null, '')]).toEqual([
    'soon',
    '—',
    '',
  ]);
  expect([formatApplicationDate('soon'), formatApplicationDate('')]).toEqual(['soon', '']);
});

it.each([
  ['18:30:00', '6:30 PM'],
  ['00:05', '12:05 AM'],
  ['12:00', '12:00 PM'],
  ['9:5', '9:05 AM'],
  [' 7:00 pm ', '7:00 pm'],
  ['24:00', '24:00'],
  ['abc', 'abc'],
  [null, ''],
])('shows the time %j as "%s"', (time, text) => {
  expect(formatEventTime(time)).toBe(text);
});

it('sets a deadline in hours', () => {
  jest.useFakeTimers({ now: Date.UTC(2026, 2, 5, 12) });
  expect(getDeadlineIsoString(48)).toBe('2026-03-07T12:00:00.000Z');
  expect(getDeadlineIsoString(Number.NaN)).toBe('2026-03-05T12:00:00.000Z');
});

it.each([
  ['2026-06-07', '20:30', '7 June 2026 at 8:30 PM'],
  ['2026-06-07T23:30:00Z', null, '7 June 2026'],
  ['soon', '20:30', 'soon at 8:30 PM'],
  [' ', '20:30', 'at 8:30 PM'],
  [undefined, undefined, ''],
])('an event on %p at %p is announced as %p', (date, time, text) => {
  expect(inTimeZone('Pacific/Auckland', () => formatEventDisplayDate(date, time))).toBe(text);
});
