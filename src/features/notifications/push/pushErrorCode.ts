/** These say nothing about a person. Whatever else an error holds might. */
const LOGGABLE = new Set([
  'NETWORK_ERROR',
  'TIMEOUT',
  'CANCELED',
  'UNAUTHORIZED',
  'API_ERROR',
  'CONFIGURATION_ERROR',
  'GRAPHQL_ERROR',

  'GRAPHQL_VALIDATION_FAILED',
  'BAD_USER_INPUT',
  'INTERNAL_SERVER_ERROR',
  'PUSH_TOKEN_INVALID',
  'PUSH_TOKEN_STORAGE_FAILED',

  'permission-denied',
  'unauthenticated',
  'unavailable',
  'deadline-exceeded',
  'resource-exhausted',
  'invalid-argument',
  'failed-precondition',

  'ERR_NOTIFICATIONS_NO_EXPERIENCE_ID',
  'ERR_NOTIFICATIONS_NO_APPLICATION_ID',
  'ERR_NOTIFICATIONS_NETWORK_ERROR',
  'ERR_NOTIFICATIONS_SERVER_ERROR',
  'ERR_NOTIFICATIONS_PERMISSION_DENIED',
  'ERR_NOTIFICATIONS_PUSH_WEB_MISSING_CONFIG',
  'ERR_NOTIFICATIONS_PUSH_MISSING_CONFIGURATION',
  'ERR_NOTIFICATIONS_PUSH_REGISTRATION_FAILED',
  'ERR_NOTIFICATIONS_STORAGE_ERROR',
  'ERR_NOTIFICATIONS_DEVICE_ID',
]);

/** What of a push failure may stand in a log. */
export function safePushErrorCode(error: unknown): string {
  // The type has to be checked first, as `in` throws on a plain text. A bare 'TIMEOUT' gives
  // 'unknown', although the set holds it.
  if (typeof error !== 'object' || error === null || !('code' in error)) return 'unknown';
  const { code, message } = error as { code: unknown; message?: unknown };
  // Has to come before the look at the set: such an error can carry 'GRAPHQL_ERROR', which is
  // listed and would hide the cause. The message is searched but not returned.
  const isUnknownToServer =
    typeof message === 'string' && message.includes('Cannot query field "savePushToken"');
  if (isUnknownToServer) return 'PUSH_TOKEN_API_NOT_DEPLOYED';
  // A code can be any text, or no text at all: 7 becomes 'unknown' like an unlisted one.
  return typeof code === 'string' && LOGGABLE.has(code) ? code : 'unknown';
}
