import type { Firestore } from 'firebase/firestore';
import { useEffect } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { getDocumentStore, useDocumentStore } from '#/core/documents/documentStore';
import { keepListening } from '#/core/documents/keepListening';
import { shareListener } from '#/core/documents/shareListener';
import { setTabUnread } from '#/core/navigation/unreadTabs';
import { rememberPerson } from '#/core/session/personLeaves';
import { useChatsStore } from './chatsStore';
import { useParticipantId } from './participants';
import type { ChatConversation } from './records';
import { watchConversations } from './service';
import { showUnsentMessages } from './unsentMessages';

/** The viewer's, the newest activity first. Null until they have come: whoever reads them also subscribes. */
export function useConversations(): ChatConversation[] | null {
  const participantId = useParticipantId();
  return useChatsStore((state) => (state.participantId === participantId ? state.remoteConversations : null));
}

/** Keeps the viewer's conversations live for as long as one of those who asked is there. */
export function useConversationsSubscription({ isWanted = true } = {}): void {
  const store = useDocumentStore(isWanted);
  const participantId = useParticipantId();

  useEffect(() => {
    // An effect that ran just before, such as a request with an expired token, may have ended the session.
    if (!isWanted || store !== getDocumentStore() || !participantId) return;
    showUnsentMessages().catch((error: unknown) => {
      console.error('Unsent messages could not be shown', messageOf(error));
    });
    if (store) return shareListener(store, participantId, () => listen(store, participantId));
    // The database couldn't be opened: nothing will come.
    useChatsStore.setState({ participantId, remoteConversations: [] });
  }, [isWanted, store, participantId]);
}

function listen(store: Firestore, participantId: string): () => void {
  const isStillHere = rememberPerson();
  if (useChatsStore.getState().participantId !== participantId) {
    useChatsStore.setState({ participantId, remoteConversations: null });
    setTabUnread(BOTTOM_TABS.CHATS, false);
  }
  const show = (remoteConversations: ChatConversation[]) => {
    if (!isStillHere() || useChatsStore.getState().participantId !== participantId) return;
    useChatsStore.setState({ remoteConversations });
    const isUnread = remoteConversations.some(({ unreadCount }) => (unreadCount[participantId] ?? 0) > 0);
    setTabUnread(BOTTOM_TABS.CHATS, isUnread);
  };
  return keepListening((onFailure) =>
    watchConversations(store, participantId, show, (error) => {
      console.error(`[chat] conversations listener failed for ${participantId}:`, messageOf(error));
      onFailure();
    }),
  );
}
