import { findBundleProblem, getBundleInput, toRows, withField, withNewRow } from './bundleRows';

const bundle = { id: 'a', name: 'Ten', messageCount: 10, price: 100, currency: 'DKK', isActive: true };
const paused = { ...bundle, id: 'b', isActive: false };
const row = (messages: string, price: string) => ({ id: 1, messages, price });
const nameOf = (number: number) => `Bundle ${number}`;

test('shows what fans can buy, or else what is paused, or else an empty row', () => {
  expect(toRows([paused, bundle]).map(({ saved }) => saved?.id)).toEqual(['a']);
  expect(toRows([paused, { ...paused, id: 'c', price: 12.5 }]).map(({ price }) => price)).toEqual([
    '100',
    '12.5',
  ]);
  expect(toRows([])).toEqual([row('', '')]);
});

test.each([
  ['10', '40', { reason: 'limitExceeded', messages: 10, minPrice: 50, maxPrice: 500 }],
  ['1', '51', { reason: 'limitExceeded', messages: 1, minPrice: 5, maxPrice: 50 }],
  ['10', '50', null],
  ['12', '100', null],
  ['1', '50', null],
  ['0', '10', { reason: 'invalid' }],
  ['1', '.', { reason: 'invalid' }],
  ['10', '', { reason: 'incomplete' }],
])('%s messages for %s kr.: %j', (messages, price, problem) => {
  expect(findBundleProblem([row('10', '100'), row(messages, price)])).toEqual(problem);
});

test('messages are whole, prices have two decimals', () => {
  const typed = withField([row('', '')], 1, 'messages', '2,5');
  expect(withField(typed, 1, 'price', '12,505')).toEqual([row('25', '12.50')]);
});

test('there are five rows at most, and no id comes twice', () => {
  let rows = toRows([]);
  for (let press = 0; press < 6; press += 1) rows = withNewRow(rows);
  expect(rows.map(({ id }) => id)).toEqual([1, 2, 3, 4, 5]);
  expect(withNewRow(rows.filter(({ id }) => id !== 2)).map(({ id }) => id)).toEqual([1, 3, 4, 5, 6]);
});

test('new bundles are named by their place; switching off leaves them out and loses no other', () => {
  const rows = withNewRow(toRows([bundle]));
  const filled = withField(withField(rows, 2, 'messages', '5'), 2, 'price', '50');
  const sent = { name: 'Ten', id: 'a', messageCount: 10, price: 100, isActive: true };
  expect(getBundleInput(filled, true, nameOf)).toEqual([
    sent,
    { name: 'Bundle 2', messageCount: 5, price: 50, isActive: true },
  ]);
  const emptied = withField(filled, 1, 'price', '');
  expect(getBundleInput(emptied, false, nameOf)).toEqual([{ ...sent, isActive: false }]);
});
