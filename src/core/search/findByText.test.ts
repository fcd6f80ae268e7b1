import { findByText } from './findByText';

test.each([
  ['åse', 'A\u030ase Lund', true],
  ['A\u030aSE', 'Åse Lund', true],
  ['ismail', 'İsmail', true],
  ['ase', 'Åse Lund', false],
])('"%s" finds "%s": %s', (typed, name, isFound) => {
  expect(findByText([name], typed, (text) => [text])).toEqual(isFound ? [name] : []);
});
