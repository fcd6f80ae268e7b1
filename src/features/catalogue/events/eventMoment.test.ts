import { getTranslationFunction } from '#/core/texts/translate';
import { formatEventMoment } from './eventMoment';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 5, 1) }));
afterEach(() => jest.useRealTimers());

it.each([
  [{ date: '2026-06-07', time: '20:30' }, '7 Jun at 8:30 PM'],
  [{ date: '2027-01-02', time: '20:00:00' }, '2 Jan 2027 at 8:00 PM'],
  [{ date: '2026-06-07', time: '' }, '7 Jun'],
  [{ date: null, time: '20:30' }, '8:30 PM'],
  [{}, ''],
])('tells when %j is', (event, text) => {
  expect(formatEventMoment(event, getTranslationFunction('en', 'Events'))).toBe(text);
});
