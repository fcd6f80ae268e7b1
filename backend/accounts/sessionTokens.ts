import { createHmac, randomBytes, randomUUID, timingSafeEqual } from 'node:crypto';
import { existsSync, linkSync, mkdirSync, readFileSync, unlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

export const SESSION_SECONDS = 30 * 24 * 60 * 60;

const HEADER = encode({ alg: 'HS256', typ: 'JWT' });

interface Claims {
  /** The user's id. */
  sub: string;
  exp: number;
}

/** Access tokens: signed, in three parts, and good until their `exp`. */
export class SessionTokens {
  readonly #key: Buffer;

  constructor(key: Buffer) {
    this.#key = key;
  }

  issue(userId: string, lifetimeSeconds = SESSION_SECONDS) {
    const now = Math.floor(Date.now() / 1000);
    const payload = encode({ sub: userId, iat: now, exp: now + lifetimeSeconds, jti: randomUUID() });
    const signed = `${HEADER}.${payload}`;
    return {
      accessToken: `${signed}.${this.#sign(signed).toString('base64url')}`,
      refreshToken: randomBytes(32).toString('base64url'),
    };
  }

  /** Whose token it is and until when, or null for one that is forged, damaged or has expired. */
  read(token: string): { userId: string; endsAt: number } | null {
    const [header, payload = '', signature = '', ...rest] = token.split('.');
    if (header !== HEADER || rest.length > 0) return null;
    const given = Buffer.from(signature, 'base64url');
    const expected = this.#sign(`${header}.${payload}`);
    if (given.length !== expected.length || !timingSafeEqual(given, expected)) return null;
    const { sub, exp }: Claims = JSON.parse(Buffer.from(payload, 'base64url').toString());
    const endsAt = exp * 1000;
    return Date.now() < endsAt ? { userId: sub, endsAt } : null;
  }

  #sign(text: string): Buffer {
    return createHmac('sha256', this.#key).update(text).digest();
  }
}

/** The key of this checkout. It outlives a restart, and the sessions with it. */
export function readSigningKey(folder: string): Buffer {
  const file = join(folder, 'signing-key');
  if (!existsSync(file)) {
    // Several back ends may start at the same moment: the first one's key appears whole, the others' are dropped.
    const draft = `${file}-${process.pid}`;
    mkdirSync(folder, { recursive: true });
    writeFileSync(draft, randomBytes(32), { mode: 0o600 });
    try {
      linkSync(draft, file);
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
    }
    unlinkSync(draft);
  }
  return readFileSync(file);
}

function encode(value: object): string {
  return Buffer.from(JSON.stringify(value)).toString('base64url');
}
