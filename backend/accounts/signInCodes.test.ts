import { SignInCodes } from './signInCodes';

const EMAIL = 'somebody@fan.test';
const HERE = '192.168.1.2';
const ELSEWHERE = '192.168.1.3';
const MINUTE = 60_000;
const wrong = (code: string) => (code === '0000' ? '0001' : '0000');

let now = Date.now();
beforeEach(() => jest.spyOn(Date, 'now').mockImplementation(() => now));
afterEach(() => jest.restoreAllMocks());

test('a code works until its session is used, and a new one replaces the old one', () => {
  const codes = new SignInCodes();
  const first = codes.create(EMAIL, HERE);
  let second = codes.create(EMAIL, HERE);
  while (second === first) second = codes.create(EMAIL, HERE);

  expect(() => codes.redeem(EMAIL, first, HERE)).toThrow('Invalid verification code.');
  codes.redeem(EMAIL, second, HERE);
  expect(() => codes.redeem(EMAIL, second, ELSEWHERE)).toThrow('This code no longer works');
  codes.redeem(EMAIL, second, HERE);
  codes.endRedeemed(EMAIL);
  expect(() => codes.redeem(EMAIL, second, HERE)).toThrow('This code no longer works');
});

test('a code dies after five wrong tries, and after ten minutes', () => {
  const codes = new SignInCodes();
  const code = codes.create(EMAIL, HERE);
  for (let tries = 1; tries < 5; tries++) {
    expect(() => codes.redeem(EMAIL, wrong(code), HERE)).toThrow('Invalid verification code.');
  }
  expect(() => codes.redeem(EMAIL, wrong(code), HERE)).toThrow('Too many wrong tries');
  expect(() => codes.redeem(EMAIL, code, HERE)).toThrow('This code no longer works');

  const late = codes.create(EMAIL, HERE);
  now += 10 * MINUTE;
  expect(() => codes.redeem(EMAIL, late, HERE)).toThrow('This code has expired');
});

test('an address gets five codes in ten minutes', () => {
  const codes = new SignInCodes();
  for (let sends = 0; sends < 5; sends++) codes.create(EMAIL, HERE);
  expect(() => codes.create(EMAIL, HERE)).toThrow('Please try again in 10 min.');
  codes.create('other@fan.test', HERE);
  now += 10 * MINUTE;
  codes.create(EMAIL, HERE);
});

test('who asks and guesses from elsewhere keeps nobody out', () => {
  const codes = new SignInCodes();
  const code = codes.create(EMAIL, HERE);
  expect(() => codes.redeem(EMAIL, code, ELSEWHERE)).toThrow('Please ask for a new one');
  let newest = '';
  for (let sends = 0; sends < 5; sends++) {
    newest = codes.create(EMAIL, ELSEWHERE);
    const guess = ['1111', '2222', '3333'].find((one) => one !== code && one !== newest) ?? '';
    for (let tries = 0; tries < 5; tries++) expect(() => codes.redeem(EMAIL, guess, ELSEWHERE)).toThrow();
  }
  codes.create(EMAIL, HERE);
  // In the mails, the owner finds the other one's code as well.
  newest = codes.create(EMAIL, `${ELSEWHERE}4`);
  codes.redeem(EMAIL, newest, HERE);
});

test('who has guessed wrong 25 times waits for a day, also with new codes', () => {
  const codes = new SignInCodes();
  const guess = (count: number) => {
    const code = codes.create(EMAIL, HERE);
    for (let tries = 0; tries < count; tries++)
      expect(() => codes.redeem(EMAIL, wrong(code), HERE)).toThrow();
    now += 10 * MINUTE;
  };
  for (let sends = 0; sends < 5; sends++) guess(5);
  const code = codes.create(EMAIL, HERE);
  expect(() => codes.redeem(EMAIL, code, HERE)).toThrow('Please try again tomorrow');
  now += 24 * 60 * MINUTE;
  codes.redeem(EMAIL, codes.create(EMAIL, HERE), HERE);
});
