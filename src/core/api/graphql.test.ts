/*
 * Runs both request functions against a fake `fetch` whose answers the tests release by hand, so
 * that sign-ins, aborts and lost connections can fall between question and answer. The tests cover
 * what is sent, how failures become an `AppError`, when a rejected token ends the session, and
 * when a late answer is withheld. Session and network state are shared stores, which the tests set
 * up and read directly.
 */
import { getCachedNetworkState, setCachedNetworkState } from '#/core/network/networkState';
import { useSessionStore } from '#/core/session/sessionStore';
import { signIn } from '#/core/testing/session';
import { isUnauthorizedError } from './appError';
import { graphqlRequest, graphqlRequestFetch } from './graphql';

/**
 * `as const` keeps the literal text as the type, from which the types of variables and data are
 * found.
 */
const QUERY = 'query MyArtistSubscriptions { myArtistSubscriptions { id } }' as const;
const DATA = { myArtistSubscriptions: [] };

interface Answer {
  status?: number;
  body: unknown;
}

/** Answers the next request when the test says so. */
function holdNextRequest() {
  // Does nothing until `fetch` is called and puts the real one here. That is why the function
  // returned below looks it up at the time of the call instead of handing out this first value.
  let answer: (answer: Answer) => void = () => {};
  fetchMock.mockImplementationOnce(
    (_, init) =>
      new Promise((resolve, reject) => {
        answer = ({ status = 200, body }) =>
          resolve(new Response(typeof body === 'string' ? body : JSON.stringify(body), { status }));
        const fail = () => reject(new Error('Aborted'));
        // A signal that is already aborted fires no further event, so listening alone would leave
        // the promise pending.
        if (init?.signal?.aborted) fail();
        init?.signal?.addEventListener('abort', fail);
      }),
  );
  return (given: Answer) => answer(given);
}
function answerNext(given: Answer) {
  const answer = holdNextRequest();
  // The microtask runs after the test's synchronous code, by which time the request must have
  // called `fetch`. Answering at once would reach the empty function and leave the request
  // waiting.
  queueMicrotask(() => answer(given));
}

const fetchMock = jest.fn<Promise<Response>, [string, RequestInit?]>();
const currentUser = () => useSessionStore.getState().session?.user.id ?? null;

beforeEach(() => {
  globalThis.__TOLVENRIK_SETTINGS__ = { API_URL: 'https://api.test/' };
  globalThis.fetch = fetchMock as typeof fetch;
  fetchMock.mockReset();
});

test('sends the text, its variables and the bearer token, and answers with the data', async () => {
  signIn({}, 'token-1');
  answerNext({ body: { data: DATA } });
  await expect(graphqlRequest(QUERY)).resolves.toEqual(DATA);

  const [url, init] = fetchMock.mock.calls[0] ?? [];
  expect(url).toBe('https://api.test/graphql');
  expect(init?.headers).toMatchObject({ Authorization: 'Bearer token-1' });
  expect(JSON.parse(String(init?.body))).toEqual({ query: QUERY });
});

test('without a token there is no such header', async () => {
  answerNext({ status: 401, body: '' });
  await expect(graphqlRequest(QUERY)).rejects.toMatchObject({ statusCode: 401 });
  expect(fetchMock.mock.calls[0]?.[1]?.headers).not.toHaveProperty('Authorization');
});

/**
 * Carries data beside the error, so these cases also show that one error spoils the whole answer.
 * An undefined `code` vanishes in `JSON.stringify`.
 */
const error = (message: string, code?: string) => ({
  errors: [{ message, extensions: { code } }],
  data: DATA,
});

// With status 200, text that isn't JSON counts as an answer without data. With an error status the
// server's words are used, except on a 401, which has a fixed message, and where the body can't be
// read, as with `<html>`.
test.each([
  [{ body: error('No such song') }, { message: 'No such song', code: 'GRAPHQL_ERROR' }],
  [{ body: error('Taken', 'USERNAME_TAKEN') }, { message: 'Taken', code: 'USERNAME_TAKEN' }],
  [{ body: { data: null } }, { message: 'Unable to complete the request.', code: 'GRAPHQL_ERROR' }],
  [{ body: 'no JSON' }, { message: 'Unable to complete the request.', code: 'GRAPHQL_ERROR' }],
  [
    { status: 401, body: error('Go away') },
    { message: 'You are not authorized to perform this action.', code: 'UNAUTHORIZED', statusCode: 401 },
  ],
  [
    { status: 400, body: error('Odd', 'ODD') },
    { message: 'Odd', code: 'ODD', statusCode: 400 },
  ],
  [
    { status: 500, body: { error: 'Out of order' } },
    { message: 'Out of order', code: 'API_ERROR', statusCode: 500 },
  ],
  [
    { status: 502, body: '<html>' },
    { message: 'Something went wrong. Please try again.', code: 'API_ERROR', statusCode: 502 },
  ],
])('%j fails as told', async (answer, expected) => {
  answerNext(answer);
  await expect(graphqlRequest(QUERY)).rejects.toMatchObject({ name: 'AppError', ...expected });
});

// The first request leaves with the token `old` and is refused when `new` is current, so the
// session stays. The second is refused with `new` itself and ends it. The first and last cases are
// caught by the HTTP status branch, the others while the data is read.
test.each([
  ['an HTTP 401', { status: 401, body: '' }],
  ['the message', { body: { errors: [{ message: 'Unauthorized' }] } }],
  ['the code', { body: error('Your session is over.', 'UNAUTHORIZED') }],
  ['the message with another status', { status: 403, body: { errors: [{ message: 'Unauthorized' }] } }],
])('a token rejected by %s ends the session, but only while it is the current one', async (_, rejection) => {
  signIn({}, 'old');
  const answerLate = holdNextRequest();
  const late = graphqlRequest(QUERY);
  signIn({}, 'new');
  answerLate(rejection);
  await expect(late).rejects.toThrow();
  expect(currentUser()).toBe('anna');

  answerNext(rejection);
  await expect(graphqlRequest(QUERY)).rejects.toThrow();
  expect(currentUser()).toBeNull();
});

test('what a person has asked for never reaches the next one', async () => {
  for (const request of [graphqlRequest, graphqlRequestFetch]) {
    signIn();
    const answer = holdNextRequest();
    const late = request(QUERY);
    // Another person signs in while the answer is on its way, so even good data is turned into a
    // cancellation.
    signIn({ id: 'bo' });
    answer({ body: { data: DATA } });
    await expect(late).rejects.toMatchObject({ code: 'CANCELED' });
  }
});

// Going from nobody to somebody isn't a change of person, so the answer still counts.
test('a sign-in is answered, though nobody had asked before', async () => {
  const answer = holdNextRequest();
  const request = graphqlRequest(QUERY);
  signIn({}, 'token');
  answer({ body: { data: DATA } });
  await expect(request).resolves.toEqual(DATA);
});

test('no answer within the time given, no network, or called off', async () => {
  jest.useFakeTimers();
  // Catches at once, so that a rejection while the timers advance is already handled.
  const outcome = (request: Promise<unknown>) => request.catch(({ message, code }) => ({ message, code }));
  const timedOut = { message: 'Request timed out. Please try again.', code: 'TIMEOUT' };

  holdNextRequest();
  const usual = outcome(graphqlRequest(QUERY));
  // One millisecond short of the 20 seconds the timer must still be pending; the next one ends the
  // request. The long request below is tried the same way around 60 seconds.
  await jest.advanceTimersByTimeAsync(19_999);
  expect(jest.getTimerCount()).toBe(1);
  await jest.advanceTimersByTimeAsync(1);
  expect(await usual).toEqual(timedOut);

  holdNextRequest();
  const long = outcome(graphqlRequestFetch(QUERY));
  await jest.advanceTimersByTimeAsync(59_999);
  expect(jest.getTimerCount()).toBe(1);
  await jest.advanceTimersByTimeAsync(1);
  expect(await long).toEqual(timedOut);

  fetchMock.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  expect(await outcome(graphqlRequest(QUERY))).toEqual({
    message: 'Network error. Please check your connection.',
    code: 'NETWORK_ERROR',
  });

  holdNextRequest();
  const controller = new AbortController();
  const canceled = outcome(graphqlRequest(QUERY, {}, { signal: controller.signal }));
  controller.abort();
  expect(await canceled).toEqual({ message: 'Request was canceled.', code: 'CANCELED' });
  // A request that was called off must also clear its timeout.
  expect(jest.getTimerCount()).toBe(0);
});

test('the beginning of an answer that was called off is no answer', async () => {
  const controller = new AbortController();
  // Aborts while the body is being read and still resolves with a fragment. Taken as an answer, it
  // would fail to parse and be reported as `GRAPHQL_ERROR` instead of `CANCELED`.
  const text = async () => {
    controller.abort();
    return '{"da';
  };
  fetchMock.mockResolvedValueOnce({ ok: true, status: 200, text } as Response);
  const request = graphqlRequest(QUERY, {}, { signal: controller.signal });
  await expect(request).rejects.toMatchObject({ code: 'CANCELED' });
});

test('on long requests an HTTP 401 signs nobody out, and the start of a plain answer is the message', async () => {
  signIn({}, 'token');
  answerNext({ status: 401, body: '' });
  const failure = await graphqlRequestFetch(QUERY).catch((reason: unknown) => reason);
  // The empty body leaves no sentence to show, so the status makes up the message.
  // `isUnauthorizedError` still recognises the failure by its `statusCode`.
  expect(failure).toMatchObject({ message: 'GraphQL HTTP 401', code: 'API_ERROR', statusCode: 401 });
  expect(isUnauthorizedError(failure)).toBe(true);
  expect(currentUser()).toBe('anna');

  // Plain text is cut to 300 characters. The JSON and the HTML page below are not shown raw: the
  // first yields its own message, the second the general one.
  answerNext({ status: 500, body: 'x'.repeat(600) });
  await expect(graphqlRequestFetch(QUERY)).rejects.toMatchObject({ message: 'x'.repeat(300) });

  answerNext({ status: 400, body: { errors: [{ message: 'This title is too long.' }] } });
  await expect(graphqlRequestFetch(QUERY)).rejects.toThrow('This title is too long.');
  answerNext({ status: 502, body: '<html><title>502 Bad Gateway</title></html>' });
  await expect(graphqlRequestFetch(QUERY)).rejects.toThrow('Something went wrong. Please try again.');
});

test('an answer proves that we are online, unless it was asked for before the connection broke', async () => {
  answerNext({ body: { data: DATA } });
  const askedBefore = graphqlRequest(QUERY);
  // Runs before the answer arrives. The request had noted that we were online when it began, so
  // its success doesn't undo this. The second request begins offline, and its answer sets
  // `isOnline` while the type stays.
  setCachedNetworkState({ isOnline: false, type: 'WIFI' });
  await askedBefore;
  expect(getCachedNetworkState().isOnline).toBe(false);

  answerNext({ body: { data: DATA } });
  await graphqlRequest(QUERY);
  expect(getCachedNetworkState()).toMatchObject({ isOnline: true, type: 'WIFI' });
});

test('without an address no request goes out', async () => {
  // An empty object doesn't blank the build's settings, so the test relies on the environment
  // having no address either.
  globalThis.__TOLVENRIK_SETTINGS__ = {};
  await expect(graphqlRequest(QUERY)).rejects.toMatchObject({ code: 'CONFIGURATION_ERROR' });
  expect(fetchMock).not.toHaveBeenCalled();
});
