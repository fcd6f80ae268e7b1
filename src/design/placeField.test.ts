/*
 * Drives `usePlaceField` with a `fetch` that stays open until a test answers it. Every request
 * lands in `waiting` with its own resolver, so a test decides which answer comes first and can let
 * one come too late. Choosing or saving sends the requests, `answerDetails` settles the one for a
 * given place id, and the form's state is read afterwards.
 */
import { act, renderHook } from '@testing-library/react-native';
import { usePlaceField } from './placeField';

const A = { description: 'Aarhus, Denmark', placeId: 'a' };
const B = { description: 'Bergen, Norway', placeId: 'b' };
const COORDS: Record<string, object> = { a: { lat: 56, lng: 10 }, b: { lat: 60, lng: 5 } };

/** Answers wait until a test lets them go, in whatever order it wants. */
let waiting: { url: string; answer: (body: object) => void }[];

/**
 * The async `act` lets the promises behind the answer run and set their state before the test
 * reads the form. When no request for the id is waiting, nothing is answered.
 */
const answerDetails = (placeId: string) =>
  act(async () => {
    const request = waiting.find(({ url }) => url.includes(`place_id=${placeId}`));
    request?.answer({ status: 'OK', result: { geometry: { location: COORDS[placeId] } } });
  });

beforeEach(() => {
  waiting = [];
  globalThis.__TOLVENRIK_SETTINGS__ = { GOOGLE_PLACE_API_KEY: 'key', GOOGLE_PLACE_API_URL: 'http://places' };
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    (url) =>
      new Promise((resolve) => {
        const answer = (body: object) => resolve({ json: async () => body } as Response);
        waiting.push({ url: String(url), answer });
      }),
  );
});
afterEach(() => jest.restoreAllMocks());

const startForm = () => renderHook(() => usePlaceField()).result;

/** As the picker reports it: the place first, then its text. */
function choose(form: ReturnType<typeof startForm>, place: typeof A) {
  // The second call reports the text that the first has just set, so `onChange` leaves the place
  // as it is. With any other text it would drop the place id.
  act(() => {
    form.current.field.onPlaceSelect(place);
    form.current.field.onChange(place.description);
  });
}

test('a chosen place keeps its coordinates until the text changes', async () => {
  const form = startForm();
  choose(form, A);
  await answerDetails('a');
  expect(form.current).toMatchObject({ text: A.description, placeId: 'a', coords: COORDS.a });

  act(() => form.current.field.onChange('At my place'));
  expect(form.current).toMatchObject({ text: 'At my place', placeId: null, coords: null });
});

test('a late answer for a place that is no longer chosen is dropped', async () => {
  const form = startForm();
  choose(form, A);
  choose(form, B);
  // B's coordinates are held first. A's answer then meets another text and place id, and `hold`
  // returns the state unchanged.
  await answerDetails('b');
  await answerDetails('a');
  expect(form.current.coords).toEqual(COORDS.b);
});

// Saving takes two requests in turn: suggestions for the text, then the details of the place
// found. The empty `act` lets the second one go out, as `answerDetails` would otherwise find
// nothing to answer and `known` would stay open.
test('saving looks up a typed text, and gives 0, 0 for one that nobody knows', async () => {
  const form = startForm();
  act(() => form.current.field.onChange(' Bergen '));
  const known = form.current.resolveCoords();
  waiting[0]?.answer({ status: 'OK', predictions: [{ description: 'Bergen', place_id: 'b' }] });
  await act(async () => {});
  await answerDetails('b');
  expect(waiting[0]?.url).toContain('input=Bergen&key=key');
  expect(await known).toEqual(COORDS.b);

  // Answered requests stay in `waiting`, so the newest is taken from the end.
  act(() => form.current.field.onChange('Nowhere'));
  const unknown = form.current.resolveCoords();
  waiting.at(-1)?.answer({ status: 'ZERO_RESULTS', predictions: [] });
  expect(await unknown).toEqual({ lat: 0, lng: 0 });
});
