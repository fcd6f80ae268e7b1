import { getNumericValue, toCents } from '#/core/money/amounts';
import { checkDonation } from './checkDonation';

test.each([
  ['', 'enterAmountError'],
  ['.', 'enterAmountError'],
  ['0', 'enterAmountError'],
  ['2,49', 'minimumAmountError'],
  ['2,5', null],
  ['100', null],
  ['9'.repeat(15), 'amountTooLargeError'],
])('typing "%s": %s', (typed, problem) => {
  expect(checkDonation(toCents(Number(getNumericValue(typed))))).toBe(problem);
});
