import { act, renderHook } from '@testing-library/react-native';
import { fetchPlaceCoords, type PlaceCoords, resolveCoords } from '#/core/places/googlePlaces';
import { clearSavedSession } from '#/core/session/sessionStore';
import { settled, signIn } from '#/core/testing/session';
import { useSignUpForm } from './useSignUpForm';

jest.mock('expo-router', () => ({
  useIsFocused: () => true,
  useLocalSearchParams: () => ({ email: 'somebody.else@example.org' }),
}));
jest.mock('#/core/places/googlePlaces');

const AARHUS = { description: 'Aarhus, Denmark', placeId: 'aarhus' };
const send = jest.fn<Promise<unknown>, [unknown]>();
let answerLookUp: (coords: PlaceCoords) => void;

async function openForm() {
  const { result } = await renderHook(() => useSignUpForm({ send }));
  return {
    form: () => result.current,
    fill: () =>
      act(() => {
        result.current.updateUsername(' My Name');
        result.current.placeField.onPlaceSelect(AARHUS);
        result.current.placeField.onChange(AARHUS.description);
      }),
    press: () =>
      act(async () => {
        result.current.submit();
        await settled();
      }),
  };
}

beforeEach(() => {
  send.mockReset().mockResolvedValue(null);
  jest.mocked(fetchPlaceCoords).mockRejectedValue(new Error('No answer yet'));
  jest.mocked(resolveCoords).mockImplementation(
    () =>
      new Promise((resolve) => {
        answerLookUp = resolve;
      }),
  );
  signIn({ email: 'Anna@example.org' });
});

test('however often it is pressed during a slow look-up, one sign-up goes out', async () => {
  const { form, fill, press } = await openForm();
  await fill();
  await press();
  expect(form().isSubmitting).toBe(true);
  await press();
  await act(async () => {
    answerLookUp({ lat: 56.2, lng: 10.2 });
    await settled();
  });

  expect(send.mock.calls).toEqual([
    [
      {
        email: 'anna@example.org',
        username: 'myname',
        location: 'Aarhus, Denmark',
        latitude: 56.2,
        longitude: 10.2,
      },
    ],
  ]);
  expect(form().isSubmitting).toBe(false);
});

test('whoever signs out during the look-up signs nobody up', async () => {
  const { fill, press } = await openForm();
  await fill();
  await press();
  await act(() => clearSavedSession());
  await act(async () => {
    answerLookUp({ lat: 56.2, lng: 10.2 });
    await settled();
  });
  expect(send).not.toHaveBeenCalled();
});

test('what is missing is marked, until something changes', async () => {
  const { form, fill, press } = await openForm();
  const marked = () => [form().isUsernameMissing, form().placeField.showError];
  await press();
  expect(marked()).toEqual([true, true]);

  await fill();
  expect(marked()).toEqual([false, false]);
  await act(() => form().placeField.onChange('Aarhus, Denmar'));
  await press();
  expect(marked()).toEqual([false, true]);
  expect(send).not.toHaveBeenCalled();
});

test('while the place search is down, a typed place is enough', async () => {
  jest.mocked(resolveCoords).mockResolvedValue({ lat: 0, lng: 0 });
  const { form, press } = await openForm();
  await act(() => form().updateUsername('anna'));
  await act(() => form().placeField.onChange('Skagen'));
  await press();
  expect(form().missing).toEqual(['Choose your location from the suggestions']);

  await act(() => form().placeField.onSearched(true));
  expect(form().missing).toEqual([]);
  await act(() => form().placeField.onChange(''));
  await press();
  expect(form().missing).toEqual(['Location is required']);
  expect(send).not.toHaveBeenCalled();

  await act(() => form().placeField.onChange('Skagen'));
  await press();
  expect(send.mock.lastCall?.[0]).toMatchObject({ location: 'Skagen', latitude: 0, longitude: 0 });
});

test('a refusal is shown until something changes, and the next press sends again', async () => {
  jest.mocked(resolveCoords).mockResolvedValue({ lat: 0, lng: 0 });
  send.mockRejectedValueOnce(new Error('This username is taken.'));
  const { form, fill, press } = await openForm();
  await fill();
  await press();
  expect(form().errorMessage).toBe('This username is taken.');

  await act(() => form().updateUsername('anna2'));
  expect(form().errorMessage).toBe('');
  await press();
  expect(send).toHaveBeenCalledTimes(2);
});
