import { act } from '@testing-library/react-native';
import { graphqlRequest } from '#/core/api/graphql';
import { getOnboardingProfileId } from '#/core/session/onboardingProfileId';
import { clearSavedSession, setSavedSession, useSessionStore } from '#/core/session/sessionStore';
import { getSavedOnboardingStep, setSavedOnboardingStep } from '../onboarding/onboardingStore';
import { getProfileToSetUp } from '../onboarding/profileInSetup';
import { client, runMutation } from '../runMutation.fixture';
import { useFinishArtistSignUp, useFinishFanSignUp } from './mutations';

jest.mock('#/core/api/graphql', () => ({ graphqlRequest: jest.fn() }));
const request = jest.mocked(graphqlRequest as (...given: unknown[]) => Promise<unknown>);

const signIn = (role: string, profileId: string | null = null) =>
  setSavedSession({
    user: { id: 'user', email: 'anna@example.org', role, profileId },
    tokens: { accessToken: 'token', refreshToken: '' },
  });
const sessionProfile = () => useSessionStore.getState().session?.user.profileId;

async function signUp(kind: 'fan' | 'artist', answer: object) {
  request.mockResolvedValueOnce({ [`${kind}SignUp`]: answer });
  const input = { username: 'anna', stageName: 'Anna', location: 'Aarhus' };
  await (kind === 'fan' ? runMutation(useFinishFanSignUp, input) : runMutation(useFinishArtistSignUp, input));
}

beforeEach(() => setSavedOnboardingStep('finishSignUp'));
afterEach(async () => {
  client.clear();
  await act(() => clearSavedSession());
});

test.each([
  ['fan', 'notifications'],
  ['artist', 'artistSignUpSuccess'],
] as const)('a first profile belongs to the session, and the %s goes on at "%s"', async (kind, step) => {
  signIn(kind);
  await signUp(kind, { success: true, profileId: 'new' });
  expect(sessionProfile()).toBe('new');
  expect(await getOnboardingProfileId()).toBe('new');
  expect(getSavedOnboardingStep()).toBe(step);
});

test.each([
  ['fan', { success: false, message: 'Taken.', profileId: 'new' }, 'Taken.'],
  ['artist', { success: false, message: 'Taken.', profileId: null }, 'Taken.'],
  ['fan', { profileId: null }, 'Profile not found. Please log in again.'],
] as const)('%s: %j is a failure that changes nothing', async (kind, answer, message) => {
  signIn(kind);
  await expect(signUp(kind, answer)).rejects.toThrow(message);
  expect(sessionProfile()).toBeNull();
  expect(await getOnboardingProfileId()).toBeNull();
  expect(getSavedOnboardingStep()).toBe('finishSignUp');
});

test('a further artist profile is set up beside the one in use, until the artist leaves', async () => {
  signIn('artist', 'in use');
  setSavedOnboardingStep('complete');
  await signUp('artist', { profileId: 'new' });
  expect(sessionProfile()).toBe('in use');
  expect(getSavedOnboardingStep()).toBe('complete');
  expect(await getProfileToSetUp()).toBe('new');

  await act(() => clearSavedSession());
  signIn('artist', 'of another artist');
  expect(await getProfileToSetUp()).toBe('of another artist');
});
