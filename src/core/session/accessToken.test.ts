import { isTokenExpired } from './accessToken';

const NOW = 1_800_000_000;
const encode = (payload: string) => Buffer.from(payload, 'latin1').toString('base64url');
const token = (payload: string) => `header.${encode(payload)}.signature`;

beforeEach(() => jest.useFakeTimers({ now: NOW * 1000 }));
afterEach(() => jest.useRealTimers());

test.each([
  ['absent', undefined, true],
  ['empty', '', true],
  ['runs out this very second', token(`{"exp":${NOW}}`), true],
  ['runs out in a second', token(`{"exp":${NOW + 1}}`), false],
  // "~~~" and "???" become "-" and "_" in the payload
  ['with letters of its own alphabet', token(`{"a":"~~~???","exp":${NOW - 1}}`), true],
  ['padded', `header.${btoa(`{"exp":${NOW - 1}}`)}==.signature`, true],
  ['in two parts', `header.${encode(`{"exp":1}`)}`, false],
  ['in four parts', `${token(`{"exp":1}`)}.more`, false],
  ['without expiry', token('{"sub":"a"}'), false],
  ['with the expiry as text', token('{"exp":"1"}'), false],
  ['that holds no record', token('null'), false],
  ['that is no JSON', token('exp=1'), false],
])('a token %s', (_, text, expired) => {
  expect(isTokenExpired(text)).toBe(expired);
});
