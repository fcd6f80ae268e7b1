/*
 * Follows an amount from typed text to cents, and from cents to its label.
 */
import { formatPaymentAmount, getNumericValue, isValidPositiveNumber, toCents } from './amounts';

// Only the first comma becomes a point and later ones are dropped: `1,2,3` turns into `1.2,3`,
// then `1.23`. Decimals are cut, not rounded.
test.each([
  ['12,345', '12.34'],
  ['1.2.3', '1.23'],
  ['1,2,3', '1.23'],
  ['2.555', '2.55'],
  ['5,000', '5.00'],
  ['12.', '12.'],
  [',5', '.5'],
  ['kr 40', '40'],
  ['007', '007'],
  ['abc', ''],
  ['۱۲۳', '123'],
  ['١٢٣٫٥', '123.5'],
])('typing "%s" leaves "%s"', (typed, left) => {
  expect(getNumericValue(typed)).toBe(left);
});

test.each([
  [170_000, 'dkk', '1700kr.'],
  [1250, 'DKK', '12.50kr.'],
  [1250, 'eur', '12.50 EUR'],
  [0, undefined, '0kr.'],
])('%d cents in %s read %s', (cents, currency, text) => {
  expect(formatPaymentAmount(cents, currency)).toBe(text);
});

// 1.005 times 100 is slightly below 100.5, hence 100.
test('no cent is lost on the way from the text', () => {
  expect(['2.55', '0.29', '0.07', '1.005'].map((text) => toCents(Number(text)))).toEqual([255, 29, 7, 100]);
});

// `Number('.')` is NaN, which is not above 0.
test.each([
  ['1.23', true],
  ['5.', true],
  ['.', false],
  ['0.0', false],
  ['', false],
])('"%s" is an amount: %s', (text, isAmount) => expect(isValidPositiveNumber(text)).toBe(isAmount));
