/*
 * Runs getQueryState over a table of cases, each with a name, the fields in which its query
 * differs from a settled one without data, and the state expected.
 */
import { getQueryState } from './QueryState';

/**
 * Spread before each row's fields, so `{}` tests exactly this: no data, no failure, no request.
 */
const SETTLED = { data: undefined, isError: false, isFetching: false };

test.each([
  ['rows stay while newer ones come', { data: [1], isFetching: true }, 'there'],
  ['rows stay when newer ones fail', { data: [1], isError: true }, 'there'],
  ['no rows is an answer, too', { data: [], isFetching: true }, 'there'],
  [
    'the rows of another choice say nothing',
    { data: [1], isPlaceholderData: true, isFetching: true },
    'coming',
  ],
  ['what was gone may be back', { data: null, isFetching: true }, 'coming'],
  ['what was gone, and can’t be asked for now', { data: null, isError: true }, 'failed'],
  ['it is gone', { data: null }, 'there'],
  ['the first answer', { isFetching: true }, 'coming'],
  ['no answer', { isError: true }, 'failed'],
  ['nothing is asked for', {}, 'there'],
])('%s', (_, query, state) => {
  expect(getQueryState({ ...SETTLED, ...query })).toBe(state);
});
