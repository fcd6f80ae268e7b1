import { SignInCodes } from './signInCodes';

const EMAIL = 'somebody@fan.test';
const HERE = '192.168.1.2';
const ELSEWHERE = '192.168.1.3';
const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const wrong = (code: string | null) => (code === '0000' ? '0001' : '0000');

let now = Date.now();
beforeEach(() => jest.spyOn(Date, 'now').mockImplementation(() => now));
afterEach(() => jest.restoreAllMocks());

/** Somebody reads the newest mail and types its code. */
function signIn(codes: SignInCodes, client: string, mail = codes.create(EMAIL)) {
  codes.redeem(EMAIL, mail ?? '', client);
}

/** So many clients that the owner has never used try a wrong code four times each. */
function guessFrom(codes: SignInCodes, clients: number, code: string | null) {
  for (let client = 0; client < clients; client++) {
    for (let tries = 0; tries < 4; tries++) {
      expect(() => codes.redeem(EMAIL, wrong(code), `10.0.0.${client}`)).toThrow(
        'Invalid verification code.',
      );
    }
  }
}

test('a code works until its session is used', () => {
  const codes = new SignInCodes();
  const code = codes.create(EMAIL);
  signIn(codes, HERE, code);
  signIn(codes, HERE, code);
  codes.noteOwner(EMAIL, HERE);
  expect(() => signIn(codes, HERE, code)).toThrow('This code no longer works');
});

test('for ten minutes the same code goes out, five times at most, and it works for ten more', () => {
  const codes = new SignInCodes();
  const code = codes.create(EMAIL);
  now += 10 * MINUTE - 1;
  expect(Array.from({ length: 5 }, () => codes.create(EMAIL))).toEqual([code, code, code, code, null]);
  now += 10 * MINUTE;
  signIn(codes, HERE, code);
  now += 1;
  expect(() => signIn(codes, HERE, code)).toThrow('This code has expired');
  expect(codes.create(EMAIL)).toEqual(expect.any(String));
});

test('after guesses from everywhere one code lets in only where its owner has been before', () => {
  const codes = new SignInCodes();
  signIn(codes, HERE);
  const code = codes.create(EMAIL);
  guessFrom(codes, 50, code);
  signIn(codes, HERE, code);

  expect(() => signIn(codes, ELSEWHERE, code)).toThrow('This code is right.');
  expect(() => signIn(codes, ELSEWHERE, code)).toThrow('This code no longer works');
  signIn(codes, ELSEWHERE);
  signIn(codes, ELSEWHERE);
});

test('of two codes, the second is right at once or both are asked for again', () => {
  const codes = new SignInCodes();
  guessFrom(codes, 2, codes.create(EMAIL));
  expect(() => signIn(codes, HERE)).toThrow('This code is right.');
  const second = codes.create(EMAIL);
  expect(() => signIn(codes, HERE, wrong(second))).toThrow('Invalid verification code.');
  expect(() => signIn(codes, HERE, second)).toThrow('This code is right.');
  now += DAY;
  signIn(codes, ELSEWHERE);
});

test('who has guessed wrong 25 times waits for a day, wherever they are', () => {
  const codes = new SignInCodes();
  signIn(codes, HERE);
  const code = codes.create(EMAIL);
  for (let tries = 0; tries < 25; tries++) expect(() => signIn(codes, HERE, wrong(code))).toThrow('Invalid');
  expect(() => signIn(codes, HERE, code)).toThrow('Please try again tomorrow');
  now += DAY;
  signIn(codes, HERE);
});
