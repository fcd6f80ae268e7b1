import { useChatsStore } from './chatsStore';
import { getCurrentParticipantId, getOtherParticipantId } from './participants';
import { CHAT_DEFAULT_MEDIA_TEXT, CHAT_SENDER, type ChatConversation, type ChatMessage } from './records';
import { unsendMessage } from './service';

/** The database looks for a conversation's preview in so many of its newest messages. */
const LOOKED_THROUGH = 10;

/** Nothing is left of the message, for nobody. If it was the last one, the lists show the one before. */
export async function takeBackMessage(conversationId: string, messageId: string): Promise<void> {
  const held = useChatsStore.getState().messagesByConversation[conversationId] ?? [];
  const [last, previous] = held
    .filter(({ outgoing }) => !outgoing)
    .slice(-LOOKED_THROUGH)
    .filter(({ isUnsent }) => !isUnsent)
    .reverse();
  const isLast = last?.id === messageId;
  await unsendMessage(conversationId, messageId, isLast ? toPreview(conversationId, previous) : undefined);
}

function toPreview(
  conversationId: string,
  message: ChatMessage | undefined,
): ChatConversation['lastMessage'] {
  if (!message) return null;
  const { text, media, sender, createdAtMs = 0 } = message;
  const ownId = getCurrentParticipantId();
  const senderId = sender === CHAT_SENDER.USER ? ownId : getOtherParticipantId(conversationId, ownId);
  return {
    text: text || (media ? CHAT_DEFAULT_MEDIA_TEXT : ''),
    timestamp: createdAtMs,
    senderId: senderId ?? '',
  };
}
