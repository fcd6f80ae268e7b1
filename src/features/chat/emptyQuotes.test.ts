import { emptyQuotes } from './emptyQuotes';
import type { ChatMessage } from './records';

test('an answer shows nothing of a message that was taken back, whatever it holds', () => {
  const state = { sender: 'user', read: true, seen: true } as const;
  const answerTo = (id: string): ChatMessage => ({
    ...state,
    id: `answer to ${id}`,
    replyTo: { id, sender: 'artist', text: 'My phone is 12345678' },
  });
  const messages = [
    { ...state, id: '1', isUnsent: true },
    { ...state, id: '2' },
    answerTo('1'),
    answerTo('2'),
  ];
  expect(emptyQuotes(messages)).toEqual([
    ...messages.slice(0, 2),
    { ...answerTo('1'), replyTo: { id: '1', sender: 'artist', isUnsent: true } },
    answerTo('2'),
  ]);
});
