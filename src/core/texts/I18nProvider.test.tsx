/*
 * Checks that the device's first locale decides the language, and that the translation function
 * stays identical between renders.
 */
import { renderHook } from '@testing-library/react-native';
import { getLocales } from 'expo-localization';
import { I18nProvider, useTranslation } from './I18nProvider';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));

// Without a language code the tag decides, so 'da-DK' still gives 'Gem'. Danish in second place,
// behind Swedish, doesn't count, and an empty list gives the default 'Save'.
it.each([
  [[{ languageCode: 'da', languageTag: 'da-DK' }], 'Gem'],
  [[{ languageCode: null, languageTag: 'da-DK' }], 'Gem'],
  [[{ languageCode: 'sv' }, { languageCode: 'da' }], 'Save'],
  [[], 'Save'],
])('follows the most preferred language of the device: %j', (locales, text) => {
  jest.mocked(getLocales).mockReturnValue(locales as ReturnType<typeof getLocales>);
  const { result } = renderHook(() => useTranslation('Common'), { wrapper: I18nProvider });
  expect(result.current('save')).toBe(text);
});

it('gives the same function again, so that effects may depend on it', () => {
  const { result, rerender } = renderHook(() => useTranslation('Common'));
  const first = result.current;
  rerender({});
  expect(result.current).toBe(first);
});
