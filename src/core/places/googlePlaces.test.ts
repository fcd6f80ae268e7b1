/*
 * Checks that `resolveCoords` falls back to 0, 0 when the service hangs or has no key, with
 * `fetch` and the time limit in the test's hands.
 */
import { resolveCoords } from './googlePlaces';

afterEach(() => jest.restoreAllMocks());

test('a place service that never answers holds a form up for ten seconds, whatever there is to ask', async () => {
  globalThis.__TOLVENRIK_SETTINGS__ = { GOOGLE_PLACE_API_KEY: 'key' };
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const limit = new AbortController();
  // The limit ends when the test aborts it, so nobody waits ten real seconds.
  const timeout = jest.spyOn(AbortSignal, 'timeout').mockReturnValue(limit.signal);
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_, options) =>
      new Promise((_resolve, reject) => {
        const stop = () => reject(new Error('aborted'));
        // The search by text gets the same signal after it has ended. Such a signal sends no
        // further event, so without this check the second request would hang.
        if (options?.signal?.aborted) stop();
        options?.signal?.addEventListener('abort', stop);
      }),
  );

  const coords = resolveCoords({ placeId: 'a', text: 'Aarhus' });
  limit.abort();

  expect(await coords).toEqual({ lat: 0, lng: 0 });
  // One limit covers both requests; a limit for each would show up as two calls.
  expect(timeout.mock.calls).toEqual([[10_000]]);
});

test('without a key nothing is asked', async () => {
  globalThis.__TOLVENRIK_SETTINGS__ = {};
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const fetch = jest.spyOn(globalThis, 'fetch');
  expect(await resolveCoords({ placeId: 'a', text: 'Aarhus' })).toEqual({ lat: 0, lng: 0 });
  expect(fetch).not.toHaveBeenCalled();
});
