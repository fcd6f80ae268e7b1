import { SignInCodes } from './signInCodes';

const EMAIL = 'somebody@fan.test';
const MINUTE = 60_000;
const wrong = (code: string) => (code === '0000' ? '0001' : '0000');

let now = Date.now();
beforeEach(() => jest.spyOn(Date, 'now').mockImplementation(() => now));
afterEach(() => jest.restoreAllMocks());

test('a code works once, and a new one replaces the old one', () => {
  const codes = new SignInCodes();
  const first = codes.create(EMAIL);
  let second = codes.create(EMAIL);
  while (second === first) second = codes.create(EMAIL);

  expect(() => codes.redeem(EMAIL, first)).toThrow('Invalid verification code.');
  codes.redeem(EMAIL, second);
  expect(() => codes.redeem(EMAIL, second)).toThrow('This code no longer works');
});

test('a code dies after five wrong tries, and after ten minutes', () => {
  const codes = new SignInCodes();
  const code = codes.create(EMAIL);
  for (let tries = 1; tries < 5; tries++) {
    expect(() => codes.redeem(EMAIL, wrong(code))).toThrow('Invalid verification code.');
  }
  expect(() => codes.redeem(EMAIL, wrong(code))).toThrow('Too many wrong tries');
  expect(() => codes.redeem(EMAIL, code)).toThrow('This code no longer works');

  const late = codes.create(EMAIL);
  now += 10 * MINUTE;
  expect(() => codes.redeem(EMAIL, late)).toThrow('This code has expired');
});

test('an address gets five codes in ten minutes', () => {
  const codes = new SignInCodes();
  for (let sends = 0; sends < 5; sends++) codes.create(EMAIL);
  expect(() => codes.create(EMAIL)).toThrow('Please try again in 10 min.');
  codes.create('other@fan.test');
  now += 10 * MINUTE;
  codes.create(EMAIL);
});
