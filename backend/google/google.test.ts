/*
 * Tests which id tokens are accepted, first by calling the functions directly and then through the
 * login mutation of a running backend. Tokens are made by `issueIdToken` in this same process,
 * since its key pair is created anew with each start.
 */
import { GOOGLE_LOGIN_MUTATION } from '../../src/features/accounts/documents';
import { startTestBackend, type TestBackend } from '../testBackend';
import { emailOfIdToken, issueIdToken } from './idTokens';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.stop());

test('a token counts with its own signature, for this app and until its end', () => {
  const token = issueIdToken('a@b.cd');
  expect(emailOfIdToken(token)).toBe('a@b.cd');
  const [header, , signature] = token.split('.');
  const [, otherPayload] = issueIdToken('x@y.cd').split('.');
  // The first four are signed correctly and fail by one claim each. The fifth has a payload that
  // its signature doesn't cover, and the sixth a fourth part, though an empty one.
  for (const bad of [
    issueIdToken('a@b.cd', { aud: 'another app' }),
    issueIdToken('a@b.cd', { iss: 'https://google.test' }),
    issueIdToken('a@b.cd', { exp: Date.now() / 1000 - 1 }),
    issueIdToken('a@b.cd', { email_verified: false }),
    `${header}.${otherPayload}.${signature}`,
    `${token}.`,
    'nonsense',
    '',
  ]) {
    expect(emailOfIdToken(bad)).toBeNull();
  }
});

test.each([
  ['maren@artist.test', 'artist', undefined],
  ['maren@artist.test', 'fan', 'FAN_ROLE_MISMATCH'],
  ['brandon@fan.test', 'brand', 'BRAND_ROLE_MISMATCH'],
  ['sonja@artist.test', 'artist', 'ACCOUNT_PENDING_APPROVAL'],
])('%s as %s: %s', async (email, userType, refusal) => {
  const input = { idToken: issueIdToken(email), userType };
  const { data, error } = await backend.askWith()(GOOGLE_LOGIN_MUTATION, { input });
  expect(error).toBe(refusal);
  // A refused login is checked by its code alone.
  if (!refusal) expect(data.googleLogin?.user?.email).toBe(email);
});
