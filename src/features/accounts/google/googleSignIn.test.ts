import { exchangeCodeAsync, TokenResponse } from 'expo-auth-session';
import { openBrowserSession } from '#/platform/browserSession';
import { getGoogleToken, openGooglePage, takeGoogleAnswer } from './googleSignIn';

jest.mock('expo-auth-session', () => ({
  ...jest.requireActual('expo-auth-session'),
  exchangeCodeAsync: jest.fn(),
}));
jest.mock('#/platform/browserSession');
// The phone's own randomness, which tests lack.
jest.mock('expo-crypto', () => {
  const { randomFillSync, randomUUID } = jest.requireActual('node:crypto');
  return {
    ...jest.requireActual('expo-crypto'),
    randomUUID: () => randomUUID(),
    getRandomValues: randomFillSync,
    digestStringAsync: async () => 'digest',
  };
});

const RETURN = 'com.tolvenrik.app:/oauthredirect';

/** Opens Google's page, which answers with a token for what it was asked. */
async function start(claims = {}) {
  let page = '';
  jest.mocked(openBrowserSession).mockImplementation(async (getPage) => {
    page = typeof getPage === 'string' ? getPage : await getPage();
    return { type: 'closed' };
  });
  expect(await openGooglePage('artist')).toBeNull();
  const asked = new URL(page).searchParams;
  expect(asked.get('prompt')).toBe('select_account');
  const payload = btoa(JSON.stringify({ nonce: asked.get('nonce'), ...claims }));
  const idToken = `header.${payload}.signature`;
  jest.mocked(exchangeCodeAsync).mockResolvedValue(new TokenResponse({ accessToken: '', idToken }));
  return { state: asked.get('state') ?? '', idToken };
}

const getTokenFor = (answer: Awaited<ReturnType<typeof takeGoogleAnswer>>) =>
  answer && getGoogleToken(answer);

test('an answer counts once, for the kind of account that asked for it', async () => {
  const { state, idToken } = await start();
  const answer = `${RETURN}?state=${state}&code=1`;
  const taken = await Promise.all([takeGoogleAnswer(answer), takeGoogleAnswer(answer)]);
  expect(taken).toEqual([expect.objectContaining({ userType: 'artist', code: '1' }), null]);
  expect(await getTokenFor(taken[0])).toBe(idToken);
  expect(await takeGoogleAnswer(answer)).toBeNull();
});

test("what nobody here has asked for signs nobody in, and doesn't end what somebody has", async () => {
  const { state } = await start();
  for (const stranger of [
    `${RETURN}?state=other&code=1`,
    `${RETURN}?id_token=header.payload.signature`,
    `https://other.test/oauthredirect?state=${state}&code=1`,
    `${RETURN}/more?state=${state}&code=1`,
  ]) {
    expect(await takeGoogleAnswer(stranger)).toBeNull();
  }
  expect(await takeGoogleAnswer(`${RETURN}?state=${state}&code=1`)).not.toBeNull();
});

test('a token that was made for another sign-in is refused', async () => {
  const { state } = await start({ nonce: 'of another' });
  const answer = await takeGoogleAnswer(`${RETURN}?state=${state}&code=1`);
  await expect(getTokenFor(answer)).rejects.toThrow('INVALID_CREDENTIALS');
});

test.each([
  [new TypeError('Failed to fetch'), 'Network error. Please check your connection.'],
  [new SyntaxError("Unexpected token '<'"), 'GOOGLE_FAILED'],
  [new Error('The provided authorization grant (e.g., authorization code) is invalid'), 'GOOGLE_FAILED'],
])('%s is not for people', async (failure, message) => {
  const { state } = await start();
  const answer = await takeGoogleAnswer(`${RETURN}?state=${state}&code=1`);
  jest.mocked(exchangeCodeAsync).mockRejectedValue(failure);
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  await expect(getTokenFor(answer)).rejects.toThrow(message);
});
