import { COUNTRIES, type Country } from './countries';
import { getNationalDigits, isWholeNumber } from './phoneNumber';

function country(code: string): Country {
  const found = COUNTRIES.find((known) => known.code === code);
  if (!found) throw new Error(`There is no ${code}`);
  return found;
}

test('the table holds every country once, with the flag of its code', () => {
  expect(new Set(COUNTRIES.map(({ code }) => code)).size).toBe(250);
  expect(new Set(COUNTRIES.map(({ dialCode }) => dialCode)).size).toBe(205);
  expect(country('GB')).toEqual({
    code: 'GB',
    name: 'United Kingdom',
    flag: '🇬🇧',
    dialCode: '+44',
    nationalNumberLengths: [7, 9, 10],
  });
  expect(country('AU').nationalNumberLengths).toEqual([5, 6, 7, 8, 9, 10, 12]);
  expect(country('CI').name).toBe("Côte d'Ivoire");
});

test.each([
  ['GB', '2079460958', '2079460958', true],
  ['GB', '+44 20 7946-0958', '2079460958', true],
  ['GB', '0044 20 7946 0958', '2079460958', true],
  ['GB', '(+44) 20 7946 0958', '2079460958', true],
  ['GB', '+44 (0)20 7946 0958', '2079460958', true],
  ['GB', '4420794609', '4420794609', true],
  ['GB', '20794609581', '2079460958', true],
  ['GB', '20794609', '20794609', false],
  ['IT', '+39 06 698', '06698', false],
  ['IT', '+39 06 6988', '066988', true],
  ['US', '+1 (212) 555-0123', '2125550123', true],
  ['DK', '2079460958', '20794609', true],
  ['DK', '', '', false],
])('%s: "%s" gives "%s", whole: %s', (code, text, digits, isWhole) => {
  expect(getNationalDigits(text, country(code))).toBe(digits);
  expect(isWholeNumber(digits, country(code))).toBe(isWhole);
});
