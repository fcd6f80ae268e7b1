import { withoutSent } from './commentDrafts';

it.each([
  ['Hello', ''],
  ['Hello, and more', ', and more'],
  ['Hello\nagain', 'again'],
  ['Hullo', 'Hullo'],
])('after "Hello" was sent, %j becomes %j', (typed, left) => {
  expect(withoutSent(typed, 'Hello')).toBe(left);
});
