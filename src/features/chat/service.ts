import {
  collection,
  doc,
  type Firestore,
  getDoc,
  increment,
  onSnapshot,
  orderBy,
  query,
  serverTimestamp,
  setDoc,
  Timestamp,
  updateDoc,
  where,
  writeBatch,
} from 'firebase/firestore';
import { graphqlRequest } from '#/core/api/graphql';
import { getDocumentStore } from '#/core/documents/documentStore';
import { SEND_DM_MESSAGE_MUTATION } from './documents';
import { toChatMessage, toConversation } from './mappers';
import { conversationIdOf } from './participants';
import { CHAT_COLLECTIONS, type ChatConversation, type ChatMessage, type NewMessage } from './records';

const { CHATS, MESSAGES } = CHAT_COLLECTIONS;

function requireStore(): Firestore {
  const store = getDocumentStore();
  if (!store) throw new Error('Firestore not initialized');
  return store;
}

const chatIn = (store: Firestore, conversationId: string) => doc(store, CHATS, conversationId);

/** Before anything has been written in it. Resolves with the conversation's id. */
export async function getOrCreateConversation(
  idA: string,
  idB: string,
  nameA: string,
  nameB: string,
  avatarA: string,
  avatarB: string,
): Promise<string> {
  const id = conversationIdOf(idA, idB);
  const chat = chatIn(requireStore(), id);
  if ((await getDoc(chat)).exists()) return id;
  const now = Timestamp.now();
  const conversation = {
    id,
    participantIds: [idA, idB].sort(),
    participantNames: { [idA]: nameA, [idB]: nameB },
    participantAvatars: { [idA]: avatarA, [idB]: avatarB },
    // Zero where nothing has been counted yet.
    unreadCount: { [idA]: increment(0), [idB]: increment(0) },
    createdAt: now,
    updatedAt: now,
  };
  // A first message may have come meanwhile: its count and its preview stay.
  await setDoc(chat, conversation, { merge: true });
  return id;
}

/** What a press on "Send" is sent under. */
export function createMessageId(): string {
  return doc(collection(requireStore(), CHATS)).id;
}

/** Its files must have been uploaded. The same `messageId` again is the same message. */
export async function sendDmMessage(
  recipientProfileId: string,
  messageId: string,
  { text, media, replyTo }: NewMessage,
): Promise<void> {
  const input = {
    ...(text && { text }),
    ...(media && {
      media: {
        type: media.type,
        url: media.url,
        ...(typeof media.duration === 'number' && { duration: media.duration }),
        ...(media.images && { images: media.images }),
      },
    }),
    ...(replyTo && { replyToId: replyTo.id }),
  };
  await graphqlRequest(SEND_DM_MESSAGE_MUTATION, { recipientProfileId, messageId, input });
}

type OnFailure = (error: Error) => void;

/** All of a participant's, the newest activity first, live. Also shows at once what this phone changes in them. */
export function watchConversations(
  store: Firestore,
  participantId: string,
  onChange: (conversations: ChatConversation[]) => void,
  onFailure: OnFailure,
) {
  const own = query(collection(store, CHATS), where('participantIds', 'array-contains', participantId));
  return onSnapshot(
    own,
    ({ docs, empty, metadata }) => {
      // Without a connection nothing is known yet.
      if (empty && metadata.fromCache) return;
      onChange(docs.map(toConversation).sort((a, b) => b.updatedAt - a.updatedAt));
    },
    onFailure,
  );
}

/** All of a conversation's, oldest first, live. */
export function watchMessages(
  store: Firestore,
  conversationId: string,
  participantId: string,
  onChange: (messages: ChatMessage[]) => void,
  onFailure: OnFailure,
) {
  const messages = collection(store, CHATS, conversationId, MESSAGES);
  return onSnapshot(
    query(messages, orderBy('timestamp', 'asc')),
    ({ docs, empty, metadata }) => {
      if (empty && metadata.fromCache) return;
      onChange(docs.map((message) => toChatMessage(message, participantId)));
    },
    onFailure,
  );
}

/** One emoji, or null for none. A message has one reaction, whoever set it. */
export async function setMessageReaction(
  conversationId: string,
  messageId: string,
  reaction: string | null,
): Promise<void> {
  await updateDoc(doc(chatIn(requireStore(), conversationId), MESSAGES, messageId), { reaction });
}

/** With `preview`, the conversation shows that from now on. Either both are written, or nothing is. */
export async function unsendMessage(
  conversationId: string,
  messageId: string,
  preview?: ChatConversation['lastMessage'],
): Promise<void> {
  const store = requireStore();
  const chat = chatIn(store, conversationId);
  const emptied = { isUnsent: true, text: null, media: null, reaction: null, replyTo: null };
  const batch = writeBatch(store).update(doc(chat, MESSAGES, messageId), emptied);
  if (preview !== undefined) {
    const lastMessage = preview && { ...preview, timestamp: Timestamp.fromMillis(preview.timestamp) };
    batch.update(chat, { lastMessage });
  }
  await batch.commit();
}

/** `until` is in milliseconds, and null for a mute without end. */
export async function setConversationMuted(
  conversationId: string,
  participantId: string,
  isMuted: boolean,
  until: number | null = null,
): Promise<void> {
  await updateDoc(chatIn(requireStore(), conversationId), {
    [`mutedBy.${participantId}`]: isMuted,
    [`mutedUntil.${participantId}`]: isMuted ? until : null,
  });
}

/** For this participant alone. What comes later shows again. */
export async function deleteConversationForUser(
  conversationId: string,
  participantId: string,
): Promise<void> {
  await updateDoc(chatIn(requireStore(), conversationId), {
    [`deletedFor.${participantId}`]: true,
    // By the server's clock, as the messages have it too.
    [`clearedAt.${participantId}`]: serverTimestamp(),
    [`unreadCount.${participantId}`]: 0,
  });
}

/** The batches of the database have a limit. */
const MAX_MARKED = 400;

/** Marks these messages of the other one as read, the newest first, and the conversation. */
export async function markAsRead(
  conversationId: string,
  participantId: string,
  messageIds: string[],
): Promise<void> {
  const store = requireStore();
  const chat = chatIn(store, conversationId);
  const rest = [...messageIds];
  do {
    const batch = writeBatch(store).update(chat, { [`unreadCount.${participantId}`]: 0 });
    for (const id of rest.splice(-MAX_MARKED)) {
      batch.update(doc(chat, MESSAGES, id), { read: true, seen: true });
    }
    // The next one waits for it: together they could be too large for one request.
    await batch.commit();
  } while (rest.length > 0);
}
