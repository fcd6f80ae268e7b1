// `const { getProfile } = await graphqlRequest(GET_PROFILE_QUERY, { profileId })`: variables and answer have the types
// of the operation named in the text. They are made by `npm run generate`.
import { getCachedNetworkState, setCachedNetworkState } from '#/core/network/networkState';
import { rememberPerson } from '#/core/session/personLeaves';
import { endLapsedSession, getAccessToken, getSavedSession } from '#/core/session/sessionStore';
import {
  API_ERROR_CODES,
  AppError,
  canceledError,
  firstErrorOf,
  networkError,
  statusError,
  UNAUTHORIZED_ERROR_MESSAGE,
  UNEXPLAINED_MESSAGE,
} from './appError';
import { completeAnswer } from './completeAnswer';
import type { Arguments, KnownText, OperationOf } from './operationTypes';
import { postGraphql } from './postGraphql';

interface RequestOptions {
  signal?: AbortSignal;
  timeoutMs?: number;
}

const TIMEOUT_MS = 20_000;
const LONG_TIMEOUT_MS = 60_000;
const LONGEST_SHOWN_ANSWER = 300;

/** Answers with the operation's data or fails with an `AppError`, whose message can be shown. */
export async function graphqlRequest<Text extends string>(
  query: KnownText<Text> & Text,
  ...[variables, options]: Arguments<OperationOf<Text>['variables'], RequestOptions>
): Promise<OperationOf<Text>['data']> {
  const { token, profileId } = credentials();
  const isStillHere = rememberPerson();
  const wasOnline = getCachedNetworkState().isOnline;
  const answer = await postGraphql({
    query,
    variables,
    token,
    profileId,
    timeoutMs: TIMEOUT_MS,
    ...options,
  });

  const body = parseJson(answer.text);
  if (!answer.ok) {
    if (answer.status === 401 || firstErrorOf(body)?.message === UNAUTHORIZED_ERROR_MESSAGE) {
      endRejectedSession(token);
    }
    throw statusError(answer.status, body);
  }
  // An answer that was on its way when the connection broke doesn't prove that it is back.
  if (!wasOnline && !getCachedNetworkState().isOnline) setCachedNetworkState({ isOnline: true });
  return readData(body, token, isStillHere);
}

/** For mutations on which the server works long, such as taking in an uploaded song. An HTTP 401 signs nobody out. */
export async function graphqlRequestFetch<Text extends string>(
  query: KnownText<Text> & Text,
  ...[variables, timeoutMs = LONG_TIMEOUT_MS]: Arguments<OperationOf<Text>['variables'], number>
): Promise<OperationOf<Text>['data']> {
  const { token, profileId } = credentials();
  const isStillHere = rememberPerson();
  const { ok, status, text } = await postGraphql({ query, variables, token, profileId, timeoutMs });

  const body = parseJson(text);
  if (!ok) {
    // A record or a proxy's page isn't for people to read.
    const isSentence = body === undefined && !text.trimStart().startsWith('<');
    const message = isSentence ? text.slice(0, LONGEST_SHOWN_ANSWER) : statusError(status, body).message;
    throw new AppError({
      message: message || `GraphQL HTTP ${status}`,
      code: 'API_ERROR',
      statusCode: status,
    });
  }
  if (body === undefined) throw networkError(text);
  return readData(body, token, isStillHere);
}

/** A token only says whose account it is, and an account may have several artists. */
function credentials() {
  const session = getSavedSession();
  return { token: session?.tokens.accessToken ?? null, profileId: session?.user.profileId };
}

/** One error spoils the whole answer, even if it carries data too. */
function readData<Data>(body: unknown, token: string | null, isStillHere: () => boolean): Data {
  const { data, errors } = (body ?? {}) as { data?: Data | null; errors?: unknown };
  const error = firstErrorOf(body);
  if (!error && data) {
    // The next person must not get to see what the one before has asked for.
    if (!isStillHere()) throw canceledError();
    return completeAnswer(data);
  }

  const serverCode = error?.extensions?.code;
  const isUnauthorized =
    error?.message === UNAUTHORIZED_ERROR_MESSAGE || serverCode === API_ERROR_CODES.UNAUTHORIZED;
  if (isUnauthorized) endRejectedSession(token);
  throw new AppError({
    message: error?.message || UNEXPLAINED_MESSAGE,
    code: isUnauthorized ? API_ERROR_CODES.UNAUTHORIZED : (serverCode ?? 'GRAPHQL_ERROR'),
    statusCode: isUnauthorized ? 401 : undefined,
    details: errors,
  });
}

/** A late refusal says nothing about a session that has begun since. */
function endRejectedSession(token: string | null): void {
  if (token && token === getAccessToken()) endLapsedSession();
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
