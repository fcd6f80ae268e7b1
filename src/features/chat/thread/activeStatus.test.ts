/*
 * Checks which message or conversation entry lastActiveAt takes its time from, and when it answers
 * undefined.
 */
import { CHAT_SENDER, type ChatConversation, type ChatMessage } from '../records';
import { lastActiveAt } from './activeStatus';

const message = (sender: ChatMessage['sender'], createdAtMs: number, isUnsent = false) =>
  ({ id: String(createdAtMs), sender, createdAtMs, isUnsent }) as ChatMessage;
/**
 * The two times differ on purpose: a result of 9 would mean that updatedAt was read instead of the
 * last message's timestamp.
 */
const lastBy = (senderId: string) =>
  ({ updatedAt: 9, lastMessage: { senderId, timestamp: 5 } }) as ChatConversation;

// In the first case the viewer's message at 4 is newer, yet the answer is 3.
test.each<[string, ChatMessage[], ChatConversation | undefined, number | undefined]>([
  ['their newest message', [message(CHAT_SENDER.ARTIST, 3), message(CHAT_SENDER.USER, 4)], lastBy('me'), 3],
  ['no message that they took back', [message(CHAT_SENDER.ARTIST, 3, true)], undefined, undefined],
  ['the last message, before others have come', [], lastBy('them'), 5],
  ['nothing that the viewer has written', [message(CHAT_SENDER.USER, 5)], lastBy('me'), undefined],
])('when somebody was there last says %s', (_, messages, conversation, time) => {
  expect(lastActiveAt(messages, conversation, 'them')).toBe(time);
});
