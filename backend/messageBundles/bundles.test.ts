/*
 * Checks, without a backend, how a list sent by an artist is merged with the stored one: what
 * keeps its id, what is retired and what is refused. `bundle` is a valid one as a client sends it
 * and `stored` the same as it is kept, so a case states only its difference.
 */
import { replacedBundles } from './bundles';

const bundle = { name: 'Bundle 1', messageCount: 10, price: 100, isActive: true };
const stored = (id: string) => ({ ...bundle, id, isRetired: false });

test('a bundle that is missing from the new list is retired, and a new one gets an id', () => {
  const bundles = replacedBundles({ messageBundles: [stored('a'), stored('b')] }, [
    { ...bundle, id: 'b', name: 'Another name' },
    bundle,
  ]);
  // Sent bundles come first, in the order sent, and retired ones after them. The new id can't be
  // known beforehand, so it is read from the result and only its length is checked.
  expect(bundles).toEqual([
    { ...stored('b'), name: 'Another name' },
    { ...stored(bundles[1]?.id ?? ''), id: expect.stringMatching(/.{30}/) },
    { ...stored('a'), isActive: false, isRetired: true },
  ]);
});

test.each([{ price: 60 }, { messageCount: 9 }])(
  'with %j it is another bundle, also when sent twice',
  (change) => {
    const sent = [{ ...bundle, ...change, id: 'a' }];
    const once = replacedBundles({ messageBundles: [stored('a')] }, sent);
    // The second round names 'a' again, which is retired by now and still differs from what is
    // sent. So another new bundle is made, and the one from the first round is retired: one stays
    // active, not two.
    const twice = replacedBundles({ messageBundles: once }, sent);
    for (const bundles of [once, twice]) {
      expect(bundles.filter(({ isActive }) => isActive)).toEqual([
        { ...stored(''), ...change, id: expect.stringMatching(/.{30}/) },
      ]);
    }
    expect(once).toContainEqual({ ...stored('a'), isActive: false, isRetired: true });
  },
);

// The limits grow with the number of messages: 10 of them allow 50 to 500, so 49 and 501 lie just
// outside, and for a single one a price of 100 is above 50.
test.each([
  [[{ ...bundle, price: 49 }], 'from 50 to 500 kr. for 10 messages'],
  [[{ ...bundle, price: 501 }], 'from 50 to 500 kr. for 10 messages'],
  [[{ ...bundle, messageCount: 1 }], 'from 5 to 50 kr. for 1 message.'],
  [[{ ...bundle, messageCount: 0, price: 0 }], 'one message or more'],
  [[{ ...bundle, messageCount: 2.5 }], 'whole number'],
  [[{ ...bundle, id: 'not mine' }], 'somebody else'],
  [[stored('a'), stored('a')], 'listed twice'],
  [Array(6).fill(bundle), '5 active bundles'],
])('%j is refused', (bundles, message) => {
  expect(() => replacedBundles({ messageBundles: [stored('a')] }, bundles)).toThrow(message);
});

test('an artist who takes no messages may keep more than five', () => {
  const paused = Array(6).fill({ ...bundle, isActive: false });
  expect(replacedBundles({ messageBundles: [] }, paused)).toHaveLength(6);
});
