import { canceledError } from '#/core/api/appError';
import { messageOf } from '#/core/api/messageOf';
import { rememberPerson } from '#/core/session/personLeaves';
import { changeMessages, useChatsStore } from './chatsStore';
import { getCurrentParticipantId, getOtherParticipantId, resolveConversationId } from './participants';
import { CHAT_SENDER, type ChatMessage, type NewMessage } from './records';
import { createMessageId, sendDmMessage } from './service';
import { uploadChatMedia } from './uploadChatMedia';

/**
 * Shows a copy of the message at once, and resolves when the back end has taken it. When it fails, the copy stays,
 * marked as not sent, until `sendAgain` or `discardMessage`.
 *
 * Takes the conversation's id or the other participant's. The same `messageId` again is the same message, which is
 * stored and paid for once.
 */
export async function sendMessage(
  conversationOrPeer: string,
  message: NewMessage,
  messageId = createMessageId(),
): Promise<void> {
  const ownId = getCurrentParticipantId();
  // Who has left needs no notice. The session may have run out unnoticed.
  if (!ownId) throw canceledError();
  const conversationId = resolveConversationId(conversationOrPeer, ownId);
  if (!conversationId) throw new Error('Artist unavailable');
  if (messagesOf(conversationId).some(({ id }) => id === messageId)) return; // it has arrived after all

  const createdAtMs = Date.now();
  const copy: ChatMessage = {
    ...message,
    id: `local-${createdAtMs}-${messageId}`,
    sender: CHAT_SENDER.USER,
    createdAtMs,
    read: false,
    seen: false,
    outgoing: { messageId, hasFailed: false },
  };
  changeMessages(conversationId, (messages) => [...messages, copy]);
  await deliver(conversationId, copy, messageId);
}

export async function sendAgain(conversationId: string, copy: ChatMessage): Promise<void> {
  if (!copy.outgoing?.hasFailed) return;
  const { messageId } = copy.outgoing;
  mark(conversationId, messageId, false);
  await deliver(conversationId, copy, messageId);
}

/** Takes away the copy of a message that wasn't sent. */
export function discardMessage(conversationId: string, messageId: string): void {
  changeMessages(conversationId, (messages) =>
    messages.filter(({ outgoing }) => outgoing?.messageId !== messageId),
  );
}

async function deliver(conversationId: string, message: NewMessage, messageId: string): Promise<void> {
  const ownId = getCurrentParticipantId();
  const isStillHere = rememberPerson();
  try {
    const media = message.media && (await uploadChatMedia(message.media));
    // The back end takes the session's profile for the writer, and that may be another one by now.
    const recipient = getOtherParticipantId(conversationId, getCurrentParticipantId());
    if (!recipient || getCurrentParticipantId() !== ownId) throw new Error('Artist unavailable');
    await sendDmMessage(recipient, messageId, { ...message, media });
  } catch (error) {
    if (!isStillHere()) throw canceledError();
    // An answer can get lost when the message doesn't.
    if (!messagesOf(conversationId).some(({ outgoing }) => outgoing?.messageId === messageId)) return;
    console.error('Failed to send message:', messageOf(error));
    mark(conversationId, messageId, true);
    throw error;
  }
}

function mark(conversationId: string, messageId: string, hasFailed: boolean): void {
  changeMessages(conversationId, (messages) =>
    messages.map((message) =>
      message.outgoing?.messageId === messageId
        ? { ...message, outgoing: { messageId, hasFailed } }
        : message,
    ),
  );
}

const messagesOf = (conversationId: string) =>
  useChatsStore.getState().messagesByConversation[conversationId] ?? [];
