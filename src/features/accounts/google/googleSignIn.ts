import { AuthRequest, exchangeCodeAsync, Prompt } from 'expo-auth-session';
import { randomUUID } from 'expo-crypto';
import { networkError } from '#/core/api/appError';
import { getEnv } from '#/core/api/configuration';
import { messageOf } from '#/core/api/messageOf';
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { readTokenClaim } from '#/core/session/accessToken';
import type { AccountKind } from '#/core/session/roles';
import { secureStoreStorage } from '#/core/storage/secureStoreStorage';
import { openBrowserSession } from '#/platform/browserSession';
import { authError } from '../authErrors';

const RETURN_ADDRESS = 'com.tolvenrik.app:/oauthredirect';
const SCOPES = ['openid', 'profile', 'email'];
const KEY = SECURE_STORE_KEYS.GOOGLE_SIGN_IN;

/** Kept while Google's page is open, as the system may end the app behind it. */
interface StartedSignIn {
  userType: AccountKind;
  /** Comes back with the answer: others can't make us sign in somebody. */
  state: string;
  /** Comes back in the token. */
  nonce: string;
  /** Only who started can turn the answer into a token. */
  codeVerifier: string;
}

const addresses = () => ({
  authorizationEndpoint: getEnv('GOOGLE_CONSENT_URL') ?? 'https://accounts.google.com/o/oauth2/v2/auth',
  tokenEndpoint: getEnv('GOOGLE_TOKEN_URL') ?? 'https://oauth2.googleapis.com/token',
});

/** Opens Google's page. Answers with the address to which it led, or null when it was closed. */
export async function openGooglePage(userType: AccountKind): Promise<string | null> {
  const end = await openBrowserSession(() => startSignIn(userType), RETURN_ADDRESS);
  return end.type === 'success' ? end.url : null;
}

async function startSignIn(userType: AccountKind): Promise<string> {
  const nonce = randomUUID();
  const request = new AuthRequest({
    clientId: getEnv('GOOGLE_CLIENT_ID') ?? '',
    redirectUri: RETURN_ADDRESS,
    scopes: SCOPES,
    // Google would go on by itself with the account that it knows, also after "Wrong account?".
    prompt: Prompt.SelectAccount,
    extraParams: { nonce },
  });
  const page = await request.makeAuthUrlAsync(addresses());
  const { state, codeVerifier = '' } = request;
  await secureStoreStorage.setItem(KEY, JSON.stringify({ userType, state, nonce, codeVerifier }));
  return page;
}

interface GoogleAnswer extends StartedSignIn {
  /** Good for one token. */
  code: string;
}

/**
 * What an address that came to the app says. Null for any other address, for one that nobody here has asked for, and for
 * one that was used before.
 */
export async function takeGoogleAnswer(address: string): Promise<GoogleAnswer | null> {
  const [path, query = ''] = address.split(/[?#]/);
  if (path !== RETURN_ADDRESS) return null;
  const answer = new URLSearchParams(query);
  const started = await takeStartedSignIn(answer.get('state'));
  if (!started || answer.get('error') === 'access_denied') return null;
  return { ...started, code: answer.get('code') ?? '' };
}

/** The token that proves to our server who somebody is. */
export async function getGoogleToken({ code, codeVerifier, nonce }: GoogleAnswer): Promise<string> {
  const { idToken = '' } = await exchangeCodeAsync(
    {
      clientId: getEnv('GOOGLE_CLIENT_ID') ?? '',
      redirectUri: RETURN_ADDRESS,
      code,
      extraParams: { code_verifier: codeVerifier },
    },
    addresses(),
  ).catch((failure: unknown) => {
    // The package passes on what the system and Google's server say, which is meant for developers.
    console.warn('Google gave no token', messageOf(failure));
    throw failure instanceof TypeError ? networkError(failure) : authError('GOOGLE_FAILED');
  });
  if (readTokenClaim(idToken, 'nonce') !== nonce) throw authError('INVALID_CREDENTIALS');
  return idToken;
}

let lastTaken: StartedSignIn | null = null;

/** Once: the browser session and the system may both bring the same answer. */
async function takeStartedSignIn(state: string | null): Promise<StartedSignIn | null> {
  const started = await readStartedSignIn();
  if (!started || started.state !== state || lastTaken?.state === state) return null;
  lastTaken = started;
  await secureStoreStorage.removeItem(KEY);
  return started;
}

const readStartedSignIn = async (): Promise<StartedSignIn | null> =>
  JSON.parse((await secureStoreStorage.getItem(KEY)) ?? 'null');

/** The kind of account for which Google was asked last. Null when that isn't known. */
export async function getAskedKind(): Promise<AccountKind | null> {
  return ((await readStartedSignIn()) ?? lastTaken)?.userType ?? null;
}
