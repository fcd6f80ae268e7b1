import { act, renderHook, waitFor } from '@testing-library/react-native';
import { queryClient } from '#/core/query/queryClient';
import { clearSavedSession } from '#/core/session/sessionStore';
import { wrapper } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { applySetupFieldsToCachedProfile, getCachedProfile, useProfile, useUpdateProfile } from './queries';
import { getProfile, updateProfile } from './service';

jest.mock('./service', () => ({ getProfile: jest.fn(), updateProfile: jest.fn() }));

const profile = { id: 'own', profileId: 'own', username: 'anna', bio: 'Hi', link: 'a.test' };

beforeEach(() => {
  jest
    .mocked(getProfile)
    .mockReset()
    .mockResolvedValue(profile as never);
  jest.mocked(updateProfile).mockReset();
  signIn({ id: 'user', profileId: 'own' });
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
  expect(queryClient.getQueryData(['profile', ...asked])).toEqual(profile);
});

test('nobody is asked for without an id, or by somebody who is signed out', async () => {
  await renderHook(() => useProfile(null), { wrapper });
  await act(() => clearSavedSession());
  await renderHook(() => useProfile('other'), { wrapper });
  expect(getProfile).not.toHaveBeenCalled();
});

test('what is known of a profile shows until the answer is there', async () => {
  jest.mocked(getProfile).mockReturnValue(new Promise(() => {}));
  queryClient.setQueryData(['profile', 'other', 'somebody'], { id: 'other', username: 'bo' });
  const { result } = await renderHook(() => useProfile('other'), { wrapper });
  expect(result.current.data?.username).toBe('bo');
});

test('only a successful update is shown, and it keeps the badge', async () => {
  const key = ['profile', 'own', 'user'];
  queryClient.setQueryData(key, { ...profile, isVerified: true });
  const { result } = await renderHook(() => useUpdateProfile(), { wrapper });

  jest.mocked(updateProfile).mockRejectedValueOnce(new Error('Taken'));
  result.current.mutate({ username: 'bo' });
  await waitFor(() => expect(result.current.error?.message).toBe('Taken'));
  expect(queryClient.getQueryData(key)).toMatchObject({ username: 'anna' });

  jest.mocked(updateProfile).mockResolvedValueOnce({ ...profile, username: 'bo' } as never);
  result.current.mutate({ username: 'bo' });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  expect(queryClient.getQueryData(key)).toMatchObject({ username: 'bo', isVerified: true });
});

test('set-up fields show in every cached copy, blank ones change nothing', async () => {
  queryClient.setQueryData(['profile', 'own', 'user'], profile);
  queryClient.setQueryData(['profile', 'own', null], profile);
  queryClient.setQueryData(['profile', 'fan-stats', 'own'], { followingCount: 1 });
  await applySetupFieldsToCachedProfile(queryClient, 'own', { bio: ' New ', link: ' ' });

  expect(queryClient.getQueriesData({ queryKey: ['profile', 'own'] }).map(([, data]) => data)).toEqual([
    { ...profile, bio: 'New' },
    { ...profile, bio: 'New' },
  ]);
  expect(queryClient.getQueryState(['profile', 'fan-stats', 'own'])?.isInvalidated).toBe(true);
  expect(getCachedProfile(queryClient, 'unknown')).toBeUndefined();
});
