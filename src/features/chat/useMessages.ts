import type { Firestore } from 'firebase/firestore';
import { useEffect } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { getDocumentStore, useDocumentStore } from '#/core/documents/documentStore';
import { keepListening } from '#/core/documents/keepListening';
import { shareListener } from '#/core/documents/shareListener';
import { rememberPerson } from '#/core/session/personLeaves';
import { changeMessages, useChatsStore } from './chatsStore';
import { mergeMessages } from './mergeMessages';
import { useParticipantId } from './participants';
import type { ChatMessage } from './records';
import { watchMessages } from './service';
import { useConversations } from './useConversations';

const NONE: ChatMessage[] = [];

/**
 * A conversation's messages, oldest first, and live while somebody uses them. What the viewer has deleted isn't among
 * them, so nothing shows before the conversations are known.
 */
export function useMessages(conversationId: string): ChatMessage[] {
  const store = useDocumentStore();
  const participantId = useParticipantId();
  const held = useChatsStore((state) => state.messagesByConversation[conversationId]);
  const conversations = useConversations();

  useEffect(() => {
    if (!store || store !== getDocumentStore() || !participantId) return;
    return shareListener(store, conversationId, () => listen(store, conversationId, participantId));
  }, [store, participantId, conversationId]);

  if (!conversations || !held || !participantId) return NONE;
  const conversation = conversations.find(({ id }) => id === conversationId);
  const clearedAt = conversation?.clearedAt[participantId];
  return clearedAt ? held.filter(({ createdAtMs = 0 }) => createdAtMs > clearedAt) : held;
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
