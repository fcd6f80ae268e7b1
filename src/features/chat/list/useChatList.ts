import { messageOf } from '#/core/api/messageOf';
import { useNowUntil } from '#/core/dates/useNowUntil';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { forgetConversation, useChatsStore } from '../chatsStore';
import { useParticipantId } from '../participants';
import type { ChatListItem } from '../records';
import { deleteConversationForUser, setConversationMuted } from '../service';
import { useConversations, useConversationsSubscription } from '../useConversations';
import { toChatList } from './chatList';

/** The rows of the chats tab, and what can be done with them. Null until they have come. */
export function useChatList() {
  const t = useTranslation('Chats');
  const participantId = useParticipantId();
  useConversationsSubscription();
  const conversations = useConversations();
  const { messagesByConversation, unlockedChats, pinnedConversationIds } = useChatsStore();
  const ends = conversations?.map(({ mutedUntil }) => (participantId && mutedUntil[participantId]) || 0);
  const now = useNowUntil(ends ?? []);

  const chats =
    participantId && conversations
      ? toChatList({
          participantId,
          conversations,
          messagesByConversation,
          unlockedChats,
          pinnedConversationIds,
          now,
        })
      : null;

  /** The change shows at once; when it's refused, the database's client takes it back. */
  const save = (change: Promise<void>) =>
    void change.catch((error: unknown) => {
      console.error('A conversation could not be changed:', messageOf(error));
      showFailure(t('changeFailed'));
    });

  return {
    chats,
    toggleMute: ({ id, muted }: ChatListItem) => {
      if (participantId) save(setConversationMuted(id, participantId, !muted));
    },
    remove: ({ id }: ChatListItem) => {
      forgetConversation(id);
      const isStored = conversations?.some((conversation) => conversation.id === id);
      if (participantId && isStored) save(deleteConversationForUser(id, participantId));
    },
  };
}
