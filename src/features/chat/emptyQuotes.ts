import type { ChatMessage } from './records';

/** Of a message that was taken back nothing is left in its answers either, whatever the back end has kept there. */
export function emptyQuotes(messages: ChatMessage[]): ChatMessage[] {
  const takenBack = new Set(messages.filter(({ isUnsent }) => isUnsent).map(({ id }) => id));
  return messages.map((message) => {
    const { replyTo } = message;
    if (!replyTo || !takenBack.has(replyTo.id)) return message;
    return { ...message, replyTo: { id: replyTo.id, sender: replyTo.sender, isUnsent: true } };
  });
}
