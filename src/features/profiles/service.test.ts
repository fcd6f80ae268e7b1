import {
  clearOnboardingProfileId,
  getOnboardingProfileId,
  saveOnboardingProfileId,
} from '#/core/session/onboardingProfileId';
import { clearSavedSession } from '#/core/session/sessionStore';
import { request } from '#/core/testing/queries';
import { settled, signIn } from '#/core/testing/session';
import { getArtistProfileId, getProfile, resolveProfileId, updateProfile } from './service';

jest.mock('#/core/api/graphql');

const ANSWER = { id: 'user', profileId: 'profile', username: 'anna', bio: null };

beforeEach(async () => {
  await clearOnboardingProfileId();
});

test.each([
  ['session', 'stored', 'session', 'session'],
  ['session', null, 'session', 'session'],
  [null, 'stored', 'stored', 'stored'],
  [null, null, null, null],
])('with %s in the session and %s in storage the own profile is %s', async (own, stored, result, after) => {
  signIn({ profileId: own });
  if (stored) await saveOnboardingProfileId(stored);
  expect(await resolveProfileId()).toBe(result);
  await settled();
  expect(await getOnboardingProfileId()).toBe(after);
});

test('looking up the own profile leaves nothing behind when the person leaves meanwhile', async () => {
  signIn({ profileId: 'profile' });
  const lookUp = resolveProfileId();
  await clearSavedSession();
  expect(await lookUp).toBeNull();
  await settled();
  expect(await getOnboardingProfileId()).toBeNull();
});

test('no request goes out without a profile id', async () => {
  await expect(getProfile()).rejects.toThrow('Profile ID is required.');
  await expect(updateProfile({ bio: 'Hi' })).rejects.toThrow('Profile ID is required.');
  signIn({ profileId: 'profile' });
  await expect(getProfile('')).rejects.toThrow('Profile ID is required.');
  expect(request).not.toHaveBeenCalled();
});

test('a profile goes by its own id, its owner by theirs, and nothing filled in is empty text', async () => {
  request.mockResolvedValueOnce({ getProfile: ANSWER });
  const profile = await getProfile('profile');
  expect(profile).toMatchObject({ id: 'profile', profileId: 'profile', userId: 'user', bio: '', link: '' });
  expect(request.mock.calls[0]?.[1]).toEqual({ profileId: 'profile' });
  expect(getArtistProfileId(profile)).toBe('profile');

  request.mockResolvedValue({ getProfile: { ...ANSWER, profileId: '' } });
  expect(await getProfile('profile')).toMatchObject({ id: 'profile', profileId: 'profile', userId: 'user' });
  expect(getArtistProfileId(await getProfile('user', 'user'), 'fallback')).toBeNull();
  expect(getArtistProfileId(null, 'fallback')).toBe('fallback');
  expect(getArtistProfileId(null)).toBeNull();
});

test('a refused update fails with the server’s words, whatever else it says', async () => {
  request.mockResolvedValueOnce({
    updateProfile: { success: false, message: 'This username is taken.', profile: ANSWER },
  });
  await expect(updateProfile({ username: 'bo' }, 'profile')).rejects.toThrow('This username is taken.');
});
