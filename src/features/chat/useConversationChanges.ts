import { messageOf } from '#/core/api/messageOf';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { forgetConversation } from './chatsStore';
import { useParticipantId } from './participants';
import { deleteConversationForUser, setConversationMuted } from './service';
import { useConversations } from './useConversations';

/** What a participant does with a conversation. It shows at once; when it's refused, the database's client takes it back. */
export function useConversationChanges() {
  const t = useTranslation('Chats');
  const participantId = useParticipantId();
  const conversations = useConversations();

  const save = (change: Promise<void>) =>
    void change.catch((error: unknown) => {
      console.error('A conversation could not be changed:', messageOf(error));
      showFailure(t('changeFailed'));
    });

  return {
    /** `until` is in milliseconds, and null for a mute without end. */
    mute: (id: string, isMuted: boolean, until: number | null = null) => {
      if (participantId) save(setConversationMuted(id, participantId, isMuted, until));
    },
    remove: (id: string) => {
      forgetConversation(id);
      const isStored = conversations?.some((conversation) => conversation.id === id);
      if (participantId && isStored) save(deleteConversationForUser(id, participantId));
    },
  };
}
