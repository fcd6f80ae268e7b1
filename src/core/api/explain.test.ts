/*
 * Checks which failures `explain` words itself: technical ones give way to the screen's words,
 * known ones are translated, and a server's message is shown unchanged.
 */
import * as Localization from 'expo-localization';
import { networkError, timeoutError } from './appError';
import { explain } from './explain';

/**
 * A plain `Error`, so only the `ERR_` code added in the table marks it as technical; without it
 * the message would be shown.
 */
const refusal = new Error("Call to function 'ExpoWebBrowser.openBrowserAsync' has been rejected.");

test.each([
  [new Error('This email is taken.'), 'This email is taken.'],
  [networkError(null), 'Network error. Please check your connection.'],
  [new TypeError("Cannot read properties of null (reading 'id')"), 'Own words'],
  [Object.assign(refusal, { code: 'ERR_NO_MATCHING_ACTIVITY' }), 'Own words'],
  [new Error(''), 'Own words'],
])('%s', (error, message) => {
  expect(explain(error, 'Own words')).toBe(message);
});

test('what the app itself knows of a failure is said in the phone’s language', () => {
  jest.spyOn(Localization, 'getLocales').mockReturnValue([{ languageCode: 'da' } as Localization.Locale]);
  expect(explain(networkError(null))).toBe('Ingen forbindelse. Tjek din internetforbindelse.');
  // The code `TIMEOUT` has a text of its own, which wins over the words passed in.
  expect(explain(timeoutError(), 'Egne ord')).toBe('Det tog for lang tid. Prøv igen.');
  expect(explain(new Error(''))).toBe('Det kunne ikke lade sig gøre.');
  expect(explain(new Error('This email is taken.'))).toBe('This email is taken.');
});
