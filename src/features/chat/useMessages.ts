import type { Firestore } from 'firebase/firestore';
import { useEffect } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { getDocumentStore, useDocumentStore } from '#/core/documents/documentStore';
import { keepListening } from '#/core/documents/keepListening';
import { shareListener } from '#/core/documents/shareListener';
import { rememberPerson } from '#/core/session/personLeaves';
import { changeMessages, useChatsStore } from './chatsStore';
import { emptyQuotes } from './emptyQuotes';
import { mergeMessages } from './mergeMessages';
import { useParticipantId } from './participants';
import type { ChatMessage } from './records';
import { watchMessages } from './service';
import { useConversations } from './useConversations';

const NONE: ChatMessage[] = [];

interface Messages {
  /** Oldest first. */
  messages: ChatMessage[];
  /** There are some that haven't come yet. */
  isLoading: boolean;
}

/**
 * A conversation's messages, live while somebody uses them. What the viewer has deleted isn't among them, so before the
 * conversations are known, only what is written here shows.
 */
export function useMessages(conversationId: string): Messages {
  const store = useDocumentStore();
  const participantId = useParticipantId();
  const stored = useChatsStore((state) => state.messagesByConversation[conversationId]);
  const held = stored && emptyQuotes(stored);
  const conversations = useConversations();

  useEffect(() => {
    if (!store || store !== getDocumentStore() || !participantId) return;
    return shareListener(store, conversationId, () => listen(store, conversationId, participantId));
  }, [store, participantId, conversationId]);

  if (!conversations || !participantId) {
    return { messages: (held ?? NONE).filter(({ outgoing }) => outgoing), isLoading: true };
  }
  const { clearedAt, lastMessage } = conversations.find(({ id }) => id === conversationId) ?? {};
  const clearedUntil = clearedAt?.[participantId] ?? 0;
  // What has only just been written here is there before everything else.
  const hasCome = held !== undefined && (held.length === 0 || held.some(({ outgoing }) => !outgoing));
  return {
    // Copies have the phone's time, which says nothing beside the server's. A deletion has taken them along.
    messages: clearedUntil
      ? (held ?? NONE).filter(({ outgoing, createdAtMs = 0 }) => outgoing || createdAtMs > clearedUntil)
      : (held ?? NONE),
    isLoading: !hasCome && (lastMessage?.timestamp ?? 0) > clearedUntil,
  };
}

function listen(store: Firestore, conversationId: string, participantId: string): () => void {
  const isStillHere = rememberPerson();
  const show = (remote: ChatMessage[]) => {
    if (isStillHere()) changeMessages(conversationId, (held) => mergeMessages(held, remote));
  };
  return keepListening((onFailure) =>
    watchMessages(store, conversationId, participantId, show, (error) => {
      console.error(`[chat] messages listener failed for ${conversationId}:`, messageOf(error));
      onFailure();
    }),
  );
}
