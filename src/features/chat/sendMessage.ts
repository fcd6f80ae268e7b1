import { canceledError } from '#/core/api/appError';
import { messageOf } from '#/core/api/messageOf';
import { isAnswerLost } from '#/core/api/onceSender';
import { rememberPerson } from '#/core/session/personLeaves';
import { wait } from '#/platform/phoneClock';
import { whileUploading } from '#/platform/whileUploading';
import { changeMessages, useChatsStore } from './chatsStore';
import { getCurrentParticipantId, getOtherParticipantId, resolveConversationId } from './participants';
import { CHAT_SENDER, type ChatMessage, type NewMessage, type OutgoingState } from './records';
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
  await deliver(conversationId, message, messageId);
}

export async function sendAgain(conversationId: string, copy: ChatMessage): Promise<void> {
  if (copy.outgoing?.progress !== 'failed') return;
  const { text, media, replyTo, outgoing } = copy;
  discardMessage(conversationId, outgoing.messageId);
  await deliver(conversationId, { text, media, replyTo }, outgoing.messageId);
}

/** For the words of a failed message that stand in the bar again: the thread shows them only when the bar has gone. */
export function putIntoBar(conversationId: string, messageId: string, isInBar: boolean): void {
  mark(conversationId, messageId, { progress: isInBar ? 'returned' : 'failed' });
}

/** Takes away the copy of a message that wasn't sent. */
export function discardMessage(conversationId: string, messageId: string): void {
  changeMessages(conversationId, (messages) =>
    messages.filter(({ outgoing }) => outgoing?.messageId !== messageId),
  );
}

/** After a lost answer, the message itself may still come back from the database. */
const ARRIVAL_MS = 1000;

/** By conversation: over once everything that was written in it has been stored, or has failed. */
const earlier = new Map<string, Promise<unknown>>();

/** What one person writes is stored in the order written. Only the files go up side by side. */
async function deliver(conversationId: string, message: NewMessage, messageId: string): Promise<void> {
  const isStillHere = rememberPerson();
  showCopy(conversationId, message, messageId);
  const before = earlier.get(conversationId);
  const send = () => store(conversationId, message, messageId, before);
  const delivery = message.media ? whileUploading(send) : send();
  earlier.set(conversationId, Promise.allSettled([before, delivery]));
  try {
    await delivery;
    mark(conversationId, messageId, { progress: 'accepted' });
  } catch (error) {
    if (isAnswerLost(error)) await wait(ARRIVAL_MS);
    if (!isStillHere()) throw canceledError();
    if (!hasCopy(conversationId, messageId)) return;
    console.error('Failed to send message:', messageOf(error));
    mark(conversationId, messageId, { progress: 'failed', follows: lastMessageAt(conversationId) });
    throw error;
  }
}

function showCopy(conversationId: string, message: NewMessage, messageId: string): void {
  const createdAtMs = Date.now();
  const copy: ChatMessage = {
    ...message,
    id: `local-${createdAtMs}-${messageId}`,
    sender: CHAT_SENDER.USER,
    createdAtMs,
    read: false,
    seen: false,
    outgoing: { messageId, progress: 'underWay', follows: lastMessageAt(conversationId) },
  };
  changeMessages(conversationId, (messages) => [...messages, copy]);
}

async function store(
  conversationId: string,
  message: NewMessage,
  messageId: string,
  before: Promise<unknown> | undefined,
): Promise<void> {
  const ownId = getCurrentParticipantId();
  const media = message.media && (await uploadChatMedia(message.media));
  await before;
  // The back end takes the session's profile for the writer, and that may be another one by now.
  const recipient = getOtherParticipantId(conversationId, getCurrentParticipantId());
  if (!recipient || getCurrentParticipantId() !== ownId) throw new Error('Artist unavailable');
  await sendDmMessage(recipient, messageId, { ...message, media });
}

function mark(conversationId: string, messageId: string, change: Partial<OutgoingState>): void {
  if (!hasCopy(conversationId, messageId)) return;
  changeMessages(conversationId, (messages) =>
    messages.map((message) =>
      message.outgoing?.messageId === messageId
        ? { ...message, outgoing: { ...message.outgoing, ...change } }
        : message,
    ),
  );
}

const messagesOf = (conversationId: string) =>
  useChatsStore.getState().messagesByConversation[conversationId] ?? [];

const hasCopy = (conversationId: string, messageId: string) =>
  messagesOf(conversationId).some(({ outgoing }) => outgoing?.messageId === messageId);

/** Before the conversations have come, as in a tunnel, this phone's own time has to do. */
function lastMessageAt(conversationId: string): number {
  const { remoteConversations } = useChatsStore.getState();
  if (!remoteConversations) return Date.now();
  return remoteConversations.find(({ id }) => id === conversationId)?.lastMessage?.timestamp ?? 0;
}
