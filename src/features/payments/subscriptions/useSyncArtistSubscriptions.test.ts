import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { wrapper } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { getMyArtistSubscriptions } from './service';
import { isArtistSubscribed } from './subscribedArtists';
import { useSyncArtistSubscriptions } from './useSyncArtistSubscriptions';

jest.mock('./service');
const ask = jest.mocked(getMyArtistSubscriptions);

const subscription = (artistName: string, hasAccess = true) =>
  ({ artistName, artistProfileId: `id-of-${artistName}`, hasAccess }) as Awaited<ReturnType<typeof ask>>[0];

const render = (userId: string | null | undefined) =>
  renderHook((id: typeof userId) => useSyncArtistSubscriptions(id), { initialProps: userId, wrapper });

beforeEach(() => {
  ask.mockReset();
  signIn();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

it('opens the artists to whom the person has access', async () => {
  ask.mockResolvedValue([subscription('Luna'), subscription('Unpaid', false)]);
  const { rerender } = render(undefined);
  rerender(null);
  expect(ask).not.toHaveBeenCalled();
  rerender('anna');
  await waitFor(() => expect(isArtistSubscribed('Luna', 'id-of-Luna')).toBe(true));
  expect(isArtistSubscribed('Unpaid')).toBe(false);
});

it('asks after each failure, less and less often, until the answer has come, and then when the app becomes active', async () => {
  jest.useFakeTimers();
  const appStates = jest.spyOn(AppState, 'addEventListener');
  ask.mockRejectedValue(new Error('Down'));
  render('anna');
  await act(() => jest.advanceTimersByTimeAsync(60 * 60_000));
  // Each time with three further tries.
  expect(ask.mock.calls.length).toBeLessThan(4 * 20);
  ask.mockResolvedValue([subscription('Luna')]);
  await act(() => jest.advanceTimersByTimeAsync(5 * 60_000));
  expect(isArtistSubscribed('Luna')).toBe(true);

  ask.mockClear();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(ask).not.toHaveBeenCalled();

  ask.mockResolvedValue([]);
  await act(async () => {
    for (const [, hear] of appStates.mock.calls) hear('active');
    await jest.advanceTimersByTimeAsync(0);
  });
  expect(isArtistSubscribed('Luna')).toBe(false);
});
