import { networkError } from './appError';
import { explain } from './explain';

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
