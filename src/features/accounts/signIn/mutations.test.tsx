import { getOnboardingProfileId, saveOnboardingProfileId } from '#/core/session/onboardingProfileId';
import { useSessionStore } from '#/core/session/sessionStore';
import { request, runMutation } from '#/core/testing/queries';
import { getSavedOnboardingStep, setSavedOnboardingStep } from '../onboarding/onboardingStore';
import { useLogin, useSendOtp } from './mutations';

jest.mock('#/core/api/graphql');

const FIELDS = { fan: 'fanLogin', artist: 'artistLogin', brand: 'b2bLogin' };
type Kind = keyof typeof FIELDS;

const FLAGS = { isNewUser: false, isSetup: false, isAccountValidation: false, isVerified: false };
const answerOf = (role: string, user: object = {}, flags: Partial<typeof FLAGS> = {}) => ({
  user: { id: 'user', email: 'anna@example.org', role, profileId: 'profile', ...user },
  tokens: { accessToken: 'token', refreshToken: 'refresh' },
  ...FLAGS,
  ...flags,
});

async function logIn(kind: Kind, answer: unknown) {
  request.mockResolvedValueOnce({ [FIELDS[kind]]: answer });
  const startSession = await runMutation(() => useLogin(kind), { email: ' Anna@Example.org ', otp: '1234' });
  expect(useSessionStore.getState().session).toBeNull();
  startSession();
}

beforeEach(async () => {
  await saveOnboardingProfileId('of an earlier sign-in');
  setSavedOnboardingStep('genres');
});

test.each<[Kind, ReturnType<typeof answerOf>, string]>([
  ['fan', answerOf('Fan', { profileId: null }, { isNewUser: true }), 'finishSignUp'],
  ['fan', answerOf('fan'), 'complete'],
  ['artist', answerOf('artist', { profileId: null }, { isNewUser: true }), 'artistFinishSignUp'],
  // A sign-up that isn't finished is never held back, whatever the other flags say.
  ['artist', answerOf('artist', {}, { isNewUser: true, isAccountValidation: true }), 'artistFinishSignUp'],
  ['artist', answerOf('artist'), 'artistSignUpSuccess'],
  ['artist', answerOf('artist', {}, { isAccountValidation: true, isVerified: true }), 'notifications'],
  [
    'artist',
    answerOf('artist', {}, { isAccountValidation: true, isVerified: true, isSetup: true }),
    'complete',
  ],
  ['brand', answerOf('B2B'), 'notifications'],
  ['brand', answerOf('brand', {}, { isSetup: true }), 'complete'],
])('%s: %j goes on at "%s"', async (kind, answer, step) => {
  await logIn(kind, answer);

  expect(request).toHaveBeenCalledWith(expect.anything(), {
    input: { email: 'anna@example.org', otp: '1234' },
  });
  expect(getSavedOnboardingStep()).toBe(step);
  expect(useSessionStore.getState().session).toEqual({
    user: { ...answer.user, role: kind === 'brand' ? 'brand' : answer.user.role },
    tokens: answer.tokens,
  });
  expect(await getOnboardingProfileId()).toBe(answer.user.profileId);
});

test.each<[Kind, unknown, string]>([
  ['fan', null, 'INVALID_CREDENTIALS'],
  ['fan', answerOf('fan', { id: '' }), 'INVALID_CREDENTIALS'],
  ['brand', { ...answerOf('brand'), tokens: { accessToken: '' } }, 'INVALID_CREDENTIALS'],
  ['fan', answerOf('fan', { email: 'bo@example.org' }), 'ACCOUNT_OWNERSHIP_MISMATCH'],
  ['fan', answerOf('fan', { email: undefined }), 'ACCOUNT_OWNERSHIP_MISMATCH'],
  ['fan', answerOf('artist'), 'FAN_ROLE_MISMATCH'],
  ['artist', answerOf('brand'), 'ARTIST_ROLE_MISMATCH'],
  ['brand', answerOf('artist'), 'BRAND_ROLE_MISMATCH'],
  ['artist', answerOf('artist', {}, { isAccountValidation: true }), 'ACCOUNT_PENDING_APPROVAL'],
])('%s: %j is turned down and changes nothing', async (kind, answer, code) => {
  await expect(logIn(kind, answer)).rejects.toThrow(code);

  expect(useSessionStore.getState().session).toBeNull();
  expect(getSavedOnboardingStep()).toBe('genres');
  expect(await getOnboardingProfileId()).toBe('of an earlier sign-in');
});

test.each([
  ['fan', 'otpSend'],
  ['brand', 'b2bSendOtp'],
] as const)('a code for a %s that was not sent is a failure', async (kind, field) => {
  request.mockResolvedValueOnce({ [field]: { success: false, message: 'Too many codes.' } });
  await expect(runMutation(() => useSendOtp(kind), { email: 'a@b.dk' })).rejects.toThrow('Too many codes.');
});

test('who signs in with a phone whose clock is far ahead is told so', async () => {
  const claims = btoa(JSON.stringify({ exp: Date.now() / 1000 - 60 }));
  const answer = {
    ...answerOf('fan'),
    tokens: { accessToken: `head.${claims}.signature`, refreshToken: '' },
  };
  await expect(logIn('fan', answer)).rejects.toThrow('WRONG_CLOCK');
  expect(useSessionStore.getState().session).toBeNull();
});
