import { act } from '@testing-library/react-native';
import { getOnboardingProfileId } from '#/core/session/onboardingProfileId';
import { clearSavedSession, useSessionStore } from '#/core/session/sessionStore';
import { request, runMutation } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { getSavedOnboardingStep, setSavedOnboardingStep } from '../onboarding/onboardingStore';
import { getProfileToSetUp } from '../onboarding/profileInSetup';
import { useFinishArtistSignUp, useFinishFanSignUp } from './mutations';

jest.mock('#/core/api/graphql');

const sessionProfile = () => useSessionStore.getState().session?.user.profileId;

async function signUp(kind: 'fan' | 'artist', answer: object, isFurther = false) {
  request.mockResolvedValueOnce({ [`${kind}SignUp`]: answer });
  const input = { username: 'anna', stageName: 'Anna', location: 'Aarhus' };
  await (kind === 'fan'
    ? runMutation(useFinishFanSignUp, input)
    : runMutation(() => useFinishArtistSignUp({ isFurther }), input));
}

beforeEach(() => setSavedOnboardingStep('finishSignUp'));

test.each([
  ['fan', null, 'notifications'],
  ['artist', null, 'artistSignUpSuccess'],
  // Some servers have a profile ready.
  ['artist', 'empty', 'artistSignUpSuccess'],
] as const)(
  'the profile belongs to the session: the new %s (%s) goes on at "%s"',
  async (kind, profileId, step) => {
    signIn({ role: kind, profileId });
    await signUp(kind, { success: true, profileId: 'new' });
    expect(sessionProfile()).toBe('new');
    expect(await getOnboardingProfileId()).toBe('new');
    expect(getSavedOnboardingStep()).toBe(step);
  },
);

test.each([
  ['fan', { success: false, message: 'Taken.', profileId: 'new' }, 'Taken.'],
  ['artist', { success: false, message: 'Taken.', profileId: null }, 'Taken.'],
  ['fan', { profileId: null }, 'Profile not found. Please log in again.'],
] as const)('%s: %j is a failure that changes nothing', async (kind, answer, message) => {
  signIn({ role: kind, profileId: null });
  await expect(signUp(kind, answer)).rejects.toThrow(message);
  expect(sessionProfile()).toBeNull();
  expect(await getOnboardingProfileId()).toBeNull();
  expect(getSavedOnboardingStep()).toBe('finishSignUp');
});

test('a further artist profile is set up beside the one in use, until the artist leaves', async () => {
  signIn({ role: 'artist', profileId: 'in use' });
  setSavedOnboardingStep('complete');
  await signUp('artist', { profileId: 'new' }, true);
  expect(sessionProfile()).toBe('in use');
  expect(getSavedOnboardingStep()).toBe('complete');
  expect(await getProfileToSetUp()).toBe('new');

  await act(() => clearSavedSession());
  signIn({ role: 'artist', profileId: 'of another artist' });
  expect(await getProfileToSetUp()).toBe('of another artist');
});
