import { CHAT_SENDER, type ChatConversation, type ChatMessage } from '../records';

/** When the other one was there last, in milliseconds, as far as messages tell. */
export function lastActiveAt(
  messages: ChatMessage[],
  conversation: ChatConversation | undefined,
  peerId: string,
): number | undefined {
  const newest = messages.findLast(({ sender, isUnsent }) => sender === CHAT_SENDER.ARTIST && !isUnsent);
  if (newest?.createdAtMs) return newest.createdAtMs;
  // What the viewer does moves a conversation, too, and says nothing of the other one.
  const { lastMessage } = conversation ?? {};
  return lastMessage?.senderId === peerId ? lastMessage.timestamp : undefined;
}
