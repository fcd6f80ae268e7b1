import { generateKeyPairSync, sign, verify } from 'node:crypto';

const ISSUER = 'https://accounts.google.com';
/** What the app calls itself when it asks. */
export const CLIENT_ID = 'tolvenrik.stand-in';
const LIFETIME_SECONDS = 3600;

/** Only who holds the private half can make a token; anybody can check one with the other half. */
const { privateKey, publicKey } = generateKeyPairSync('ed25519');

export interface IdTokenClaims {
  iss: string;
  /** The client for which it was made. */
  aud: string;
  exp: number;
  email: string;
  email_verified: boolean;
  nonce?: string;
}

export function issueIdToken(email: string, claims: Partial<IdTokenClaims> = {}): string {
  const exp = Math.floor(Date.now() / 1000) + LIFETIME_SECONDS;
  const payload: IdTokenClaims = {
    iss: ISSUER,
    aud: CLIENT_ID,
    exp,
    email,
    email_verified: true,
    ...claims,
  };
  const signed = `${encode({ alg: 'EdDSA', typ: 'JWT' })}.${encode(payload)}`;
  return `${signed}.${sign(null, Buffer.from(signed), privateKey).toString('base64url')}`;
}

/** The address that the token proves to be its holder's, or null when it proves nothing to us. */
export function emailOfIdToken(token: string): string | null {
  const [header = '', payload = '', signature = '', ...rest] = token.split('.');
  const signed = Buffer.from(`${header}.${payload}`);
  if (rest.length > 0 || !verify(null, signed, publicKey, Buffer.from(signature, 'base64url'))) return null;
  const claims: IdTokenClaims = JSON.parse(Buffer.from(payload, 'base64url').toString());
  const isForUs = claims.iss === ISSUER && claims.aud === CLIENT_ID && claims.email_verified;
  return isForUs && Date.now() < claims.exp * 1000 ? claims.email : null;
}

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
