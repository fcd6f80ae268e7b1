import { randomInt } from 'node:crypto';
import { refusal } from '../graphql/refusals';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
/** Whoever asks within this time gets the same code. The last mail with it is good for as long again. */
const GIVEN_OUT_FOR_MS = 10 * MINUTE;
const MAX_MAILS = 5;
/** In a day, from one client. */
const MAX_WRONG_TRIES = 25;
/** In a day, from all clients together that are new to the owner of the address: one chance in 2000 to get in. */
const MAX_WRONG_TRIES_OF_STRANGERS = 5;

interface SignInCode {
  code: string;
  createdAt: number;
  mails: number;
  /** It has opened a session, of which the client may never have heard. */
  isRedeemed: boolean;
}

/**
 * The codes on their way by mail. An address has one at a time, whoever asks for it: the newest mail is right for
 * everybody, and nobody is kept out because others ask in their name.
 *
 * Nor do guesses keep anybody out, from however many clients: after a few of them, a client that is new to the owner
 * needs two codes in a row, which nobody guesses and everybody can read who gets the mails.
 */
export class SignInCodes {
  readonly #codes = new Map<string, SignInCode>();
  /** When they were, by address for strangers, and by address and client. */
  readonly #wrongTries = new Map<string, number[]>();
  /** From where the owners of the addresses have used the app. */
  readonly #ownClients = new Set<string>();
  /** Who has shown the first of two codes. */
  readonly #halfway = new Set<string>();

  /** The code to send, or null when enough mails hold it. */
  create(email: string): string | null {
    const now = Date.now();
    let current = this.#codes.get(email);
    if (!current || now >= current.createdAt + GIVEN_OUT_FOR_MS) {
      const code = String(randomInt(10_000)).padStart(4, '0');
      current = { code, createdAt: now, mails: 0, isRedeemed: false };
      this.#codes.set(email, current);
    }
    if (current.mails === MAX_MAILS) return null;
    current.mails += 1;
    return current.code;
  }

  redeem(email: string, code: string, client: string) {
    const current = this.#codes.get(email);
    if (!current) throw refusal('This code no longer works. Please ask for a new one.');
    if (Date.now() >= current.createdAt + 2 * GIVEN_OUT_FOR_MS) {
      throw refusal('This code has expired. Please ask for a new one.');
    }
    const caller = keyOf(email, client);
    const ownTries = this.#wrongTriesOf(caller);
    if (ownTries.length >= MAX_WRONG_TRIES) throw refusal('Too many wrong tries. Please try again tomorrow.');
    const isStranger = !this.#ownClients.has(caller);
    const strangersTries = this.#wrongTriesOf(email);
    const needsTwo = isStranger && strangersTries.length >= MAX_WRONG_TRIES_OF_STRANGERS;

    if (code.trim() !== current.code) {
      this.#halfway.delete(caller);
      ownTries.push(Date.now());
      if (isStranger && !needsTwo) strangersTries.push(Date.now());
      throw refusal('Invalid verification code.');
    }
    if (needsTwo && !this.#halfway.delete(caller)) {
      this.#halfway.add(caller);
      this.#codes.delete(email);
      throw refusal('This code is right. After so many wrong tries, please ask for one more.');
    }
    current.isRedeemed = true;
    this.#ownClients.add(caller);
  }

  /** The owner of the address uses the app: the code that let them in has done its work. */
  noteOwner(email: string, client: string): void {
    this.#ownClients.add(keyOf(email, client));
    if (this.#codes.get(email)?.isRedeemed) this.#codes.delete(email);
  }

  #wrongTriesOf(whose: string): number[] {
    const recent = (this.#wrongTries.get(whose) ?? []).filter((time) => Date.now() - time < DAY);
    this.#wrongTries.set(whose, recent);
    return recent;
  }
}

const keyOf = (email: string, client: string) => `${client} ${email}`;
