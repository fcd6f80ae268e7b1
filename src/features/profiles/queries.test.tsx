import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { clearSavedSession, setSavedSession } from '#/core/session/sessionStore';
import { applySetupFieldsToCachedProfile, getCachedProfile, useProfile, useUpdateProfile } from './queries';
import { getProfile, updateProfile } from './service';

jest.mock('./service', () => ({ getProfile: jest.fn(), updateProfile: jest.fn() }));

let client: QueryClient;
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);
const profile = { id: 'own', profileId: 'own', username: 'anna', bio: 'Hi', link: 'a.test' };

beforeEach(() => {
  client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } });
  jest
    .mocked(getProfile)
    .mockReset()
    .mockResolvedValue(profile as never);
  jest.mocked(updateProfile).mockReset();
  setSavedSession({
    user: { id: 'user', email: 'anna@example.org', role: 'fan', profileId: 'own' },
    tokens: { accessToken: 'token', refreshToken: '' },
  });
});
afterEach(async () => {
  client.clear();
  await act(() => clearSavedSession());
});

test.each([
  [[], ['own', 'user']],
  [['own'], ['own', 'user']],
  [['other'], ['other', null]],
  [
    ['other', 'their user'],
    ['other', 'their user'],
  ],
] as const)('useProfile(%j) asks for %j', async (given, asked) => {
  const { result } = await renderHook(() => useProfile(...given), { wrapper });
  await waitFor(() => expect(result.current.data).toEqual(profile));
  expect(getProfile).toHaveBeenCalledWith(...asked);
  expect(client.getQueryData(['profile', ...asked])).toEqual(profile);
});

test('nobody is asked for without an id, or by somebody who is signed out', async () => {
  await renderHook(() => useProfile(null), { wrapper });
  await act(() => clearSavedSession());
  await renderHook(() => useProfile('other'), { wrapper });
  expect(getProfile).not.toHaveBeenCalled();
});

test('what is known of a profile shows until the answer is there', async () => {
  jest.mocked(getProfile).mockReturnValue(new Promise(() => {}));
  client.setQueryData(['profile', 'other', 'somebody'], { id: 'other', username: 'bo' });
  const { result } = await renderHook(() => useProfile('other'), { wrapper });
  expect(result.current.data?.username).toBe('bo');
});

test('only a successful update is shown, and it keeps the badge', async () => {
  const key = ['profile', 'own', 'user'];
  client.setQueryData(key, { ...profile, isVerified: true });
  const { result } = await renderHook(() => useUpdateProfile(), { wrapper });

  jest.mocked(updateProfile).mockRejectedValueOnce(new Error('Taken'));
  result.current.mutate({ username: 'bo' });
  await waitFor(() => expect(result.current.error?.message).toBe('Taken'));
  expect(client.getQueryData(key)).toMatchObject({ username: 'anna' });

  jest.mocked(updateProfile).mockResolvedValueOnce({ ...profile, username: 'bo' } as never);
  result.current.mutate({ username: 'bo' });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  expect(client.getQueryData(key)).toMatchObject({ username: 'bo', isVerified: true });
});

test('set-up fields show in every cached copy, blank ones change nothing', async () => {
  client.setQueryData(['profile', 'own', 'user'], profile);
  client.setQueryData(['profile', 'own', null], profile);
  client.setQueryData(['profile', 'fan-stats', 'own'], { followingCount: 1 });
  await applySetupFieldsToCachedProfile(client, 'own', { bio: ' New ', link: ' ' });

  expect(client.getQueriesData({ queryKey: ['profile', 'own'] }).map(([, data]) => data)).toEqual([
    { ...profile, bio: 'New' },
    { ...profile, bio: 'New' },
  ]);
  expect(client.getQueryState(['profile', 'fan-stats', 'own'])?.isInvalidated).toBe(true);
  expect(getCachedProfile(client, 'unknown')).toBeUndefined();
});
