import { create } from 'zustand';
import { onPersonLeaves } from '#/core/session/personLeaves';
import { getCurrentParticipantId, resolveConversationId } from './participants';
import type { ChatConversation, ChatMessage, UnlockedChat } from './records';

interface Chats {
  /** Whose conversations these are: an account may have several artists. */
  participantId: string | null;
  /** The newest activity first; null until they have come. `useConversations` reads them. */
  remoteConversations: ChatConversation[] | null;
  /** Oldest first, and behind them those on their way. `useMessages` reads them. */
  messagesByConversation: Record<string, ChatMessage[]>;
  /** The one that somebody looks at right now. */
  currentConversationId: string | null;
  pinnedConversationIds: Record<string, boolean>;
  /** By conversation. They are listed until their first message brings the real ones. */
  unlockedChats: Record<string, UnlockedChat>;
}

const NOTHING: Chats = {
  participantId: null,
  remoteConversations: null,
  messagesByConversation: {},
  currentConversationId: null,
  pinnedConversationIds: {},
  unlockedChats: {},
};

/**
 * What is known of conversations. Their documents are the truth: the database's client shows at once what the app
 * changes in them, and takes back what is refused. Only what no document holds is kept here by itself.
 */
export const useChatsStore = create<Chats>()(() => NOTHING);

onPersonLeaves(() => useChatsStore.setState(NOTHING, true));

export function changeMessages(
  conversationId: string,
  change: (messages: ChatMessage[]) => ChatMessage[],
): void {
  useChatsStore.setState(({ messagesByConversation: { [conversationId]: held = [], ...others } }) => {
    const messages = change(held);
    // When the last copy is taken away, it may have been shown before anything had come: then nothing is known again.
    const isUnknown = messages.length === 0 && held.some(({ outgoing }) => outgoing);
    return { messagesByConversation: isUnknown ? others : { ...others, [conversationId]: messages } };
  });
}

/** On this phone, and until the app is closed. */
export function togglePinConversation(conversationId: string): void {
  useChatsStore.setState(({ pinnedConversationIds }) => ({
    pinnedConversationIds: {
      ...pinnedConversationIds,
      [conversationId]: !pinnedConversationIds[conversationId],
    },
  }));
}

/** Lists a conversation in which nothing has been written yet. */
export function unlockConversation(peer: Omit<UnlockedChat, 'updatedAt'>): void {
  const id = resolveConversationId(peer.profileId, getCurrentParticipantId());
  if (!id) return;
  const chat = { ...peer, updatedAt: Date.now() };
  useChatsStore.setState(({ unlockedChats }) => ({ unlockedChats: { ...unlockedChats, [id]: chat } }));
}

/** Of what only this phone knows of a conversation. */
export function forgetConversation(conversationId: string): void {
  useChatsStore.setState(({ unlockedChats: { [conversationId]: _, ...unlockedChats } }) => ({
    unlockedChats,
  }));
  changeMessages(conversationId, (messages) => messages.filter(({ outgoing }) => !outgoing));
}
