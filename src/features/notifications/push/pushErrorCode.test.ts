/*
 * Checks that listed codes come through, that a server without the mutation gets a code of its
 * own, and that the rest becomes 'unknown', even a telling message without a code.
 */
import { networkError } from '#/core/api/appError';
import { safePushErrorCode } from './pushErrorCode';

test.each([
  [networkError(null), 'NETWORK_ERROR'],
  [{ code: 'ERR_NOTIFICATIONS_DEVICE_ID' }, 'ERR_NOTIFICATIONS_DEVICE_ID'],
  [{ code: 'token of anna@example.org' }, 'unknown'],
  [{ code: 7 }, 'unknown'],
  [
    { code: 'GRAPHQL_ERROR', message: 'Cannot query field "savePushToken" on type "Mutation".' },
    'PUSH_TOKEN_API_NOT_DEPLOYED',
  ],
  [new Error('Cannot query field "savePushToken"'), 'unknown'],
  ['TIMEOUT', 'unknown'],
  [null, 'unknown'],
])('%s', (error, code) => {
  expect(safePushErrorCode(error)).toBe(code);
});
