/*
 * Pins down which typed texts payoutAmountInCents turns into cents, and which it answers with
 * null.
 */
import { payoutAmountInCents } from './payoutAmount';

test.each([
  ['10', 1000],
  ['10.5', 1050],
  ['0.29', 29],
  ['0.07', 7],
  ['2000', 200_000],
  ['2000.01', null],
  ['1.234', null],
  ['1,5', null],
  ['.5', null],
  ['5.', null],
  [' 5', null],
  ['0.00', null],
  ['', null],
])('"%s" of 2000 kr.: %s', (typed, cents) => {
  expect(payoutAmountInCents(typed, 200_000)).toBe(cents);
});

// The balance is far above the limit here, so MAX_CENTS alone decides: 2_147_483_647 passes and
// one cent more is null.
test('the server counts no further than this', () => {
  expect(payoutAmountInCents('21474836.47', 9e15)).toBe(2_147_483_647);
  expect(payoutAmountInCents('21474836.48', 9e15)).toBeNull();
});
