import { renderHook, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { setCachedNetworkState } from '#/core/network/networkState';
import { clearPersonsData } from '#/core/session/personLeaves';
import { getMyArtistSubscriptions } from './service';
import { isArtistSubscribed } from './subscribedArtists';
import { useSyncArtistSubscriptions } from './useSyncArtistSubscriptions';

jest.mock('./service');
const ask = jest.mocked(getMyArtistSubscriptions);

const subscription = (artistName: string, hasAccess = true) =>
  ({ artistName, artistProfileId: `id-of-${artistName}`, hasAccess }) as Awaited<ReturnType<typeof ask>>[0];

const render = (userId: string | null | undefined) =>
  renderHook((id: typeof userId) => useSyncArtistSubscriptions(id), { initialProps: userId });

beforeEach(async () => {
  ask.mockReset();
  await clearPersonsData('anna');
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

it('opens the artists to whom the person has access', async () => {
  ask.mockResolvedValue([subscription('Luna'), subscription('Unpaid', false)]);
  const { rerender } = render(undefined);
  rerender(null);
  expect(ask).not.toHaveBeenCalled();
  rerender('user-a');
  await waitFor(() => expect(isArtistSubscribed('Luna', 'id-of-Luna')).toBe(true));
  expect(isArtistSubscribed('Unpaid')).toBe(false);
});

it("never shows one person's artists to the next", async () => {
  let answerA = (_: Awaited<ReturnType<typeof ask>>) => {};
  ask.mockReturnValueOnce(new Promise((resolve) => (answerA = resolve)));
  ask.mockResolvedValueOnce([subscription('Sol')]);
  const { rerender } = render('user-a');
  rerender('user-b');
  await waitFor(() => expect(isArtistSubscribed('Sol')).toBe(true));
  answerA([subscription('Luna')]);
  await Promise.resolve();
  expect(isArtistSubscribed('Luna')).toBe(false);
});

it.each([
  ['the network returns', () => setCachedNetworkState({ isOnline: true })],
  [
    'the app becomes active',
    () => {
      const [, listener] = jest.mocked(AppState.addEventListener).mock.lastCall ?? [];
      listener?.('active');
    },
  ],
])('asks again after a failure when %s', async (_event, happen) => {
  ask.mockRejectedValueOnce(new Error('Network error')).mockResolvedValue([subscription('Luna')]);
  render('user-a');
  await waitFor(() => expect(console.warn).toHaveBeenCalled());
  happen();
  await waitFor(() => expect(isArtistSubscribed('Luna')).toBe(true));
});
