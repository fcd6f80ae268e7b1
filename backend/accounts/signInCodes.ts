import { randomInt } from 'node:crypto';
import { refusal } from '../graphql/refusals';

const MINUTE = 60_000;
const LIFETIME_MS = 10 * MINUTE;
const MAX_WRONG_TRIES = 5;
const MAX_SENDS = 5;
const SENDS_COUNT_FOR_MS = 10 * MINUTE;

interface SignInCode {
  code: string;
  expiresAt: number;
  wrongTries: number;
}

/** The codes on their way by mail. An address has one at a time, and it works once. */
export class SignInCodes {
  readonly #codes = new Map<string, SignInCode>();
  readonly #sends = new Map<string, number[]>();

  create(email: string): string {
    const now = Date.now();
    const sends = (this.#sends.get(email) ?? []).filter((time) => now - time < SENDS_COUNT_FOR_MS);
    const [first] = sends;
    if (first !== undefined && sends.length >= MAX_SENDS) {
      const minutes = Math.ceil((first + SENDS_COUNT_FOR_MS - now) / MINUTE);
      throw refusal(`Too many codes were sent to this address. Please try again in ${minutes} min.`);
    }
    this.#sends.set(email, [...sends, now]);
    const code = String(randomInt(10_000)).padStart(4, '0');
    this.#codes.set(email, { code, expiresAt: now + LIFETIME_MS, wrongTries: 0 });
    return code;
  }

  redeem(email: string, code: string) {
    const expected = this.#codes.get(email);
    if (!expected) throw refusal('This code no longer works. Please ask for a new one.');
    if (Date.now() >= expected.expiresAt) {
      this.#codes.delete(email);
      throw refusal('This code has expired. Please ask for a new one.');
    }
    if (code.trim() !== expected.code) {
      expected.wrongTries += 1;
      if (expected.wrongTries < MAX_WRONG_TRIES) throw refusal('Invalid verification code.');
      this.#codes.delete(email);
      throw refusal('Too many wrong tries. Please ask for a new code.');
    }
    this.#codes.delete(email);
  }
}
