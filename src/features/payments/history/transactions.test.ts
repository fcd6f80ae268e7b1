import { inTimeZone } from '#/core/dates/testTimeZone';
import { getTranslationFunction } from '#/core/texts/translate';
import { formatPaymentDate, formatPaymentTime, groupPaymentsByMonth } from './transactions';

const t = getTranslationFunction('en', 'SettingsPaymentHistory');
const payment = (id: string, moment: string, rest = {}) => ({
  id,
  artistProfileId: 'maren',
  kind: 'dm',
  amountInCents: 1250,
  currency: 'dkk',
  createdAt: moment,
  status: 'paid',
  ...rest,
});

test.each([
  ['2026-01-02T00:05:00', '12:05am 02.01.26', '2 January 2026'],
  ['2026-05-24T13:34:00', '1:34pm 24.05.26', '24 May 2026'],
  ['2026-12-01T12:00:00', '12:00pm 01.12.26', '1 December 2026'],
  ['soon', 'soon', 'soon'],
])('%s is %s', (moment, time, date) => {
  expect([formatPaymentTime(moment), formatPaymentDate(moment)]).toEqual([time, date]);
});

test('payments stand under the month in which they were paid here, newest first', () => {
  jest.useFakeTimers({ now: new Date('2026-06-15T12:00:00Z') });
  const payments = [
    payment('december', '2025-12-10T10:00:00Z', { kind: 'gift', transactionId: 'T1' }),
    payment('april', '2026-05-09T10:00:00Z', { paidAt: '2026-04-30T21:59:00Z' }),
    payment('may', '2026-04-30T22:01:00Z', { kind: 'subscription', artistName: 'Maren Skov' }),
  ];
  const groups = inTimeZone('Europe/Copenhagen', () => groupPaymentsByMonth(payments, t));
  expect(groups.map(({ title, transactions }) => [title, ...transactions.map(({ id }) => id)])).toEqual([
    ['May', 'may'],
    ['April', 'april'],
    ['December 2025', 'december'],
  ]);
  const rows = groups.flatMap(({ transactions }) => transactions);
  expect(rows.map(({ title, accountName }) => `${title}, ${accountName}`)).toEqual([
    'Artist subscription, Maren Skov',
    'Artist DM, Artist',
    'Artist donation, Artist',
  ]);
});
