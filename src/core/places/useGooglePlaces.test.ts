/*
 * Checks which answers the hook lets through when searches overlap, are cleared or are refused.
 * The service is replaced by promises that stay open until `reply` resolves the one for a given
 * text, so a test chooses the order in which answers arrive.
 */
import { act, renderHook } from '@testing-library/react-native';
import * as service from './googlePlaces';
import { useGooglePlaces } from './useGooglePlaces';

type Answer = Awaited<ReturnType<typeof service.fetchGooglePlaceAutocomplete>>;

/**
 * Keyed by the text that was searched: a second search for the same text would replace the first
 * one's resolver.
 */
let answers: Record<string, (answer: Answer) => void>;
const found = (description: string): Answer => ({
  status: 'OK',
  predictions: [{ description, placeId: description }],
});
/**
 * The async `act` lets the hook's awaits run on and its state settle before the test looks.
 */
const reply = (text: string, answer: Answer) => act(async () => answers[text]?.(answer));

beforeEach(() => {
  answers = {};
  jest.spyOn(service, 'fetchGooglePlaceAutocomplete').mockImplementation(
    (text) =>
      new Promise((resolve) => {
        answers[text] = resolve;
      }),
  );
});
afterEach(() => jest.restoreAllMocks());

test('an overtaken answer neither shows nor ends the loading', async () => {
  const { result } = renderHook(useGooglePlaces);
  // `void` keeps the pending promise from `act`, which would otherwise wait for an answer that
  // comes later.
  act(() => void result.current.searchPlaces('Ode'));
  act(() => void result.current.searchPlaces('Aar'));

  // This belongs to search 1 while search 2 is the latest, so the list stays empty and the loading
  // goes on.
  await reply('Ode', found('Odense'));
  expect(result.current).toMatchObject({ places: [], loading: true });

  await reply('Aar', found('Aarhus'));
  expect(result.current).toMatchObject({ places: [{ description: 'Aarhus' }], loading: false });
});

test('a cleared list stays empty and loads no more', async () => {
  const { result } = renderHook(useGooglePlaces);
  act(() => void result.current.searchPlaces('Ode'));
  act(() => result.current.clearPlaces());
  expect(result.current.loading).toBe(false);
  // The clearing has moved the count on, so even the answer to the last search is too late now.
  await reply('Ode', found('Odense'));
  expect(result.current.places).toEqual([]);
});

test('a refusal of the service is an error without suggestions', async () => {
  const { result } = renderHook(useGooglePlaces);
  act(() => void result.current.searchPlaces('Ode'));
  // The promise resolves: the refusal stands in the status, and the hook has to make an error of
  // it.
  await reply('Ode', { status: 'REQUEST_DENIED', error_message: 'No such key', predictions: [] });
  expect(result.current).toMatchObject({ places: [], loading: false, error: 'No such key' });
});
