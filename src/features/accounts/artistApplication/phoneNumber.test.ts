/*
 * Checks the table of countries and how typed numbers are read against it. The cases use the real
 * entries of COUNTRIES, so a changed length there can change what is expected here. The first set
 * of numbers keeps the country fixed; the second finds the country first and then takes the digits
 * with it, as the phone screen does.
 */
import { COUNTRIES, type Country } from './countries';
import { getCountryOf, getNationalDigits, isWholeNumber } from './phoneNumber';

/**
 * Fails with the code it couldn't find, instead of letting `undefined` cause a less telling error
 * later.
 */
function country(code: string): Country {
  const found = COUNTRIES.find((known) => known.code === code);
  if (!found) throw new Error(`There is no ${code}`);
  return found;
}

// The sets count different values: 250 codes, but 205 dialling codes, as several countries share
// one such as +1. A further country raises the first number, and the second too if its dialling
// code is new.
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

// "20794609581" and "07700 900123" both have 11 digits, one more than GB allows: the first loses
// its last digit, the second its leading 0. "066988" keeps its 0, being within Italy's 12.
test.each([
  ['GB', '2079460958', '2079460958', true],
  ['GB', '+44 20 7946-0958', '2079460958', true],
  ['GB', '0044 20 7946 0958', '2079460958', true],
  ['GB', '(+44) 20 7946 0958', '2079460958', true],
  ['GB', '+44 (0)20 7946 0958', '2079460958', true],
  ['GB', '4420794609', '4420794609', true],
  ['GB', '20794609581', '2079460958', true],
  ['GB', '20794609', '20794609', false],
  ['GB', '07700 900123', '7700900123', true],
  ['GB', '٠٧٧٠٠ ٩٠٠١٢٣', '7700900123', true],
  ['FR', '06 12 34 56 78', '612345678', true],
  ['IT', '+39 06 698', '06698', false],
  ['IT', '+39 06 6988', '066988', true],
  ['US', '+1 (212) 555-0123', '2125550123', true],
  ['DK', '2079460958', '20794609', true],
  ['DK', '', '', false],
])('%s: "%s" gives "%s", whole: %s', (code, text, digits, isWhole) => {
  expect(getNationalDigits(text, country(code))).toBe(digits);
  expect(isWholeNumber(digits, country(code))).toBe(isWhole);
});

// "+4" completes no country's code, so the choice stays. CA stays too, though it shares +1 with
// US, because the chosen country is tried first. Without "+" or "00", a leading 45 is just part of
// the number.
test.each([
  ['GB', '+45 20 79 46 09', 'DK', '20794609'],
  ['GB', '004520794609', 'DK', '20794609'],
  ['GB', '+', 'GB', '+'],
  ['GB', '+4', 'GB', '+4'],
  ['GB', '+45', 'DK', ''],
  ['DK', '+47 20 79 46 09', 'NO', '20794609'],
  ['CA', '+1 212 555 0123', 'CA', '2125550123'],
  ['GB', '4520794609', 'GB', '4520794609'],
])('%s: "%s" belongs to %s, as "%s"', (chosen, text, meant, digits) => {
  expect(getCountryOf(text, country(chosen)).code).toBe(meant);
  expect(getNationalDigits(text, country(meant))).toBe(digits);
});
