import { GraphQLError } from 'graphql';

/**
 * What the server won't do, in words that the app shows as they are. Some messages are a code that the app
 * knows, such as "ACCOUNT_PENDING_APPROVAL".
 */
export function refusal(message: string): GraphQLError {
  return new GraphQLError(message);
}

/** A value that can't be taken. Forms show the message under the field of that name. */
export function fieldRefusal(field: string, message: string): GraphQLError {
  return new GraphQLError(`Field '${field}': ${message}`, { extensions: { code: 'VALIDATION_ERROR' } });
}

export const UNAUTHORIZED = 'Unauthorized';

/**
 * The session is over, or there is none. Nothing else may be told this way: the app signs out on it, also
 * when somebody merely lacks a right.
 */
export function unauthorized(): GraphQLError {
  return new GraphQLError(UNAUTHORIZED);
}
