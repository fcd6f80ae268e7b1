import { createHash, randomUUID } from 'node:crypto';
import { listPeople } from '../control/people';
import type { Database } from '../database';
import { type Handler, HttpError, readText, sendJson } from '../http/exchange';
import { addressOf } from '../media/addresses';
import { CLIENT_ID, issueIdToken } from './idTokens';

/** Stand in for Google's own addresses: where one agrees to sign in, and where the app gets its token for that. */
export const CONSENT_PATH = '/google/consent';
export const TOKEN_PATH = '/google/token';

const RETURN_ADDRESS = 'com.tolvenrik.app:/oauthredirect';
const CODE_MS = 60_000;

interface Grant {
  email: string;
  nonce?: string;
  /** Of the secret that only the app knows which asked for the code. */
  challenge: string;
  endsAt: number;
}

const grants = new Map<string, Grant>();

/** Leads to a page with everybody who could sign in here, and one who is new. */
export const serveConsent =
  (database: () => Database): Handler =>
  ({ response, url }) => {
    const asked = url.searchParams;
    const challenge = asked.get('code_challenge');
    if (asked.get('client_id') !== CLIENT_ID || asked.get('redirect_uri') !== RETURN_ADDRESS) {
      throw new HttpError(400, "Google doesn't know this app.");
    }
    if (
      asked.get('response_type') !== 'code' ||
      asked.get('code_challenge_method') !== 'S256' ||
      !challenge
    ) {
      throw new HttpError(400, 'Ask for a code, and send a challenge with it.');
    }
    const answer = (values: Record<string, string>) =>
      `${RETURN_ADDRESS}?${new URLSearchParams({ state: asked.get('state') ?? '', ...values })}`;
    const agree = (email: string) => () => {
      const code = randomUUID();
      const nonce = asked.get('nonce') ?? undefined;
      grants.set(code, { email, nonce, challenge, endsAt: Date.now() + CODE_MS });
      return answer({ code });
    };
    const page = database().hostedPages.open(() => ({
      title: 'Sign in with Google',
      text: 'Who are you?',
      choices: [
        ...listPeople(database()).map(({ name, email }) => ({
          label: `${name}, ${email}`,
          choose: agree(email),
        })),
        { label: 'Somebody new', choose: agree(`new.${randomUUID().slice(0, 8)}@mail.test`) },
        { label: 'Cancel', choose: () => answer({ error: 'access_denied' }) },
      ],
    }));
    response.writeHead(302, { Location: addressOf(page, url.origin) ?? '' }).end();
  };

/** A code is good once, and only for whoever knows the secret behind its challenge. */
export const serveToken: Handler = async ({ request, response }) => {
  const sent = new URLSearchParams(await readText(request));
  const code = sent.get('code') ?? '';
  const grant = grants.get(code);
  grants.delete(code);
  const challenge = createHash('sha256')
    .update(sent.get('code_verifier') ?? '')
    .digest('base64url');
  if (!grant || grant.endsAt < Date.now() || grant.challenge !== challenge) {
    sendJson(response, { error: 'invalid_grant' }, 400);
    return;
  }
  const { email, nonce } = grant;
  sendJson(response, {
    access_token: randomUUID(),
    token_type: 'Bearer',
    expires_in: CODE_MS / 1000,
    id_token: issueIdToken(email, { nonce }),
  });
};
