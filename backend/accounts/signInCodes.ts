import { randomInt } from 'node:crypto';
import { refusal } from '../graphql/refusals';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const LIFETIME_MS = 10 * MINUTE;
const MAX_WRONG_TRIES = 5;
/** With four digits, that is one chance in 400. */
const MAX_WRONG_TRIES_A_DAY = 25;
const MAX_SENDS = 5;
const SENDS_COUNT_FOR_MS = 10 * MINUTE;

interface SignInCode {
  code: string;
  expiresAt: number;
  wrongTries: number;
  /** It has opened a session, of which the client may never have heard. */
  isRedeemed?: boolean;
}

/**
 * The codes on their way by mail. An address has one at a time for each client that asks, and it works until the session
 * that it opens is used. What others ask for and guess from elsewhere counts against them: it neither ends the owner's
 * code nor keeps back a new one.
 */
export class SignInCodes {
  /** By address, and there by client. */
  readonly #codes = new Map<string, Map<string, SignInCode>>();
  readonly #sends = new RecentTimes(SENDS_COUNT_FOR_MS);
  readonly #wrongTries = new RecentTimes(DAY);

  create(email: string, client: string): string {
    const now = Date.now();
    const sends = this.#sends.of(email, client);
    const [first] = sends;
    if (first !== undefined && sends.length >= MAX_SENDS) {
      const minutes = Math.ceil((first + SENDS_COUNT_FOR_MS - now) / MINUTE);
      throw refusal(`Too many codes were sent to this address. Please try again in ${minutes} min.`);
    }
    sends.push(now);
    const code = String(randomInt(10_000)).padStart(4, '0');
    const codes = this.#codes.get(email) ?? new Map<string, SignInCode>();
    this.#codes.set(email, codes.set(client, { code, expiresAt: now + LIFETIME_MS, wrongTries: 0 }));
    return code;
  }

  redeem(email: string, code: string, client: string) {
    const codes = this.#codes.get(email);
    const expected = codes?.get(client);
    if (!codes || !expected) throw refusal('This code no longer works. Please ask for a new one.');
    const now = Date.now();
    if (now >= expected.expiresAt) {
      codes.delete(client);
      throw refusal('This code has expired. Please ask for a new one.');
    }
    const wrongTries = this.#wrongTries.of(email, client);
    if (wrongTries.length >= MAX_WRONG_TRIES_A_DAY) {
      throw refusal('Too many wrong tries. Please try again tomorrow.');
    }
    // The newest mail may hold a code that somebody else has asked for.
    const isRight = [...codes.values()].some((one) => one.code === code.trim() && now < one.expiresAt);
    if (!isRight) {
      wrongTries.push(now);
      expected.wrongTries += 1;
      if (expected.wrongTries < MAX_WRONG_TRIES) throw refusal('Invalid verification code.');
      codes.delete(client);
      throw refusal('Too many wrong tries. Please ask for a new code.');
    }
    this.#codes.set(email, new Map([[client, { ...expected, code: code.trim(), isRedeemed: true }]]));
  }

  /** Somebody acts as the owner of the address: the code that let them in has done its work. */
  endRedeemed(email: string): void {
    const codes = this.#codes.get(email);
    for (const [client, { isRedeemed }] of codes ?? []) if (isRedeemed) codes?.delete(client);
  }
}

/** When a client did something about an address, as long as it counts. */
class RecentTimes {
  readonly #times = new Map<string, number[]>();
  readonly #countFor: number;

  constructor(countFor: number) {
    this.#countFor = countFor;
  }

  of(email: string, client: string): number[] {
    const key = `${client} ${email}`;
    const recent = (this.#times.get(key) ?? []).filter((time) => Date.now() - time < this.#countFor);
    this.#times.set(key, recent);
    return recent;
  }
}
