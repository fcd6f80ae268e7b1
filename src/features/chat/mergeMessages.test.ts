/*
 * Checks which local copies mergeMessages keeps behind the stored messages, by comparing the
 * joined ids of the result. An id with "local-" in it is a copy that still waits; any other is a
 * stored message.
 */
import { mergeMessages } from './mergeMessages';
import type { ChatMessage } from './records';

const NOW = 1_766_500_000_000;
const stored = (id: string, text: string, more: Partial<ChatMessage> = {}): ChatMessage => ({
  id,
  text,
  sender: 'user',
  createdAtMs: NOW,
  read: false,
  seen: false,
  ...more,
});
const copy = (messageId: string, text: string): ChatMessage =>
  stored(`local-${messageId}`, text, { outgoing: { messageId, progress: 'underWay', follows: 0 } });
/**
 * About eleven and a half days before NOW, far outside the minute of tolerance that mergeMessages
 * allows when nothing but copies is held.
 */
const HELLO = stored('0', 'Hello', { createdAtMs: NOW - 1e9 });

const idsAfter = (held: ChatMessage[], remote: ChatMessage[]) =>
  mergeMessages(held, remote)
    .map(({ id }) => id)
    .join();

// A stored id equal to the copy's messageId settles it, even if "Hi" became "Hi!". An id of
// another kind needs the same sender and the same content, and each such message settles one copy:
// two copies of "Hi" and one arrival leave local-2. Where only copies are held, times count as
// well, so the old "Hello" settles nothing.
test.each<[string, ChatMessage[], ChatMessage[], string]>([
  [
    'a stored message takes the place of its copy',
    [HELLO, copy('1', 'Hi')],
    [HELLO, stored('1', 'Hi')],
    '0,1',
  ],
  [
    'of two equal texts, each waits for its own',
    [HELLO, copy('1', 'Hi'), copy('2', 'Hi')],
    [HELLO, stored('1', 'Hi')],
    '0,1,local-2',
  ],
  [
    'one that was there already stands for none',
    [HELLO, stored('1', 'Hi'), copy('2', 'Hi')],
    [HELLO, stored('1', 'Hi', { reaction: '❤️' })],
    '0,1,local-2',
  ],
  ['a text that the server changed', [HELLO, copy('1', 'Hi')], [HELLO, stored('1', 'Hi!')], '0,1'],
  ['an id of the server’s own', [HELLO, copy('1', 'Hi')], [HELLO, stored('own', 'Hi')], '0,own'],
  [
    'the same words from the other one',
    [copy('1', 'Hi')],
    [stored('2', 'Hi', { sender: 'artist' })],
    '2,local-1',
  ],
  [
    'one that has failed, and the same words sent later',
    [stored('local-1', 'Hi', { outgoing: { messageId: '1', progress: 'failed', follows: 0 } })],
    [stored('2', 'Hi')],
    '2,local-1',
  ],
  ['the same words of long ago, seen for the first time', [copy('1', 'Hello')], [HELLO], '0,local-1'],
])('%s', (_, held, remote, ids) => {
  expect(idsAfter(held, remote)).toBe(ids);
});
