import { queryClient } from '#/core/query/queryClient';
import { clearOnboardingProfileId, saveOnboardingProfileId } from '#/core/session/onboardingProfileId';
import { request, runMutation } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { useArtistAccountValidation, useArtistSetup, useB2bSetup } from './mutations';
import { getProfileToSetUp, saveProfileInSetup } from './profileInSetup';

jest.mock('#/core/api/graphql');

const cachedBio = (profileId: string) => queryClient.getQueryData(['profile', profileId, 'user']);

beforeEach(() => {
  request.mockResolvedValue({ artistSetup: {}, b2bSetup: {}, artistAccountValidation: {} });
  for (const id of ['in use', 'in set-up'])
    queryClient.setQueryData(['profile', id, 'user'], { id, bio: 'old' });
});
afterEach(clearOnboardingProfileId);

test.each([
  [{ inSetup: 'in set-up', session: 'in use', stored: 'stored' }, 'in set-up'],
  [{ inSetup: null, session: 'in use', stored: 'stored' }, 'in use'],
  [{ inSetup: null, session: null, stored: 'stored' }, 'stored'],
])('with %j the profile "%s" is set up', async ({ inSetup, session, stored }, profileId) => {
  signIn({ id: 'user', profileId: session });
  await saveOnboardingProfileId(stored);
  if (inSetup) await saveProfileInSetup(inSetup);
  await runMutation(useArtistSetup, { bio: 'new' });

  expect(request).toHaveBeenCalledWith(expect.anything(), { input: { bio: 'new', profileId } });
  expect(cachedBio('in use')).toMatchObject({ bio: profileId === 'in use' ? 'new' : 'old' });
  expect(cachedBio('in set-up')).toMatchObject({ bio: profileId === 'in set-up' ? 'new' : 'old' });
});

test('without a profile nothing is sent', async () => {
  signIn({ id: 'user', profileId: null });
  await expect(runMutation(useArtistSetup, {})).rejects.toThrow(
    'Profile not found. Please finish sign up first.',
  );
  await expect(runMutation(useB2bSetup, {})).rejects.toThrow('Profile not found. Please log in again.');
  expect(request).not.toHaveBeenCalled();
});

test('a refusal is a failure and leaves what is shown as it was', async () => {
  signIn({ id: 'user', profileId: 'in use' });
  request.mockResolvedValue({ artistSetup: { success: false, message: 'Too long.' } });
  await expect(runMutation(useArtistSetup, { bio: 'new' })).rejects.toThrow('Too long.');
  expect(cachedBio('in use')).toMatchObject({ bio: 'old' });
});

test('once its application is sent, a further profile is no longer the one being set up', async () => {
  signIn({ id: 'user', profileId: 'in use' });
  await saveProfileInSetup('in set-up');
  const application = { phone_number: '+4512345678', verification_links: ['a.test'] };

  request.mockResolvedValueOnce({ artistAccountValidation: { success: false, message: 'No.' } });
  await expect(runMutation(useArtistAccountValidation, application)).rejects.toThrow('No.');
  expect(await getProfileToSetUp()).toBe('in set-up');

  await runMutation(useArtistAccountValidation, application);
  expect(await getProfileToSetUp()).toBe('in use');
});
