import { useEffect, useRef } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { useChatsStore } from '../chatsStore';
import { useParticipantId } from '../participants';
import { CHAT_SENDER, type ChatMessage } from '../records';
import { markAsRead } from '../service';
import { useConversations } from '../useConversations';

/** While somebody looks at a conversation, its messages are read, and nobody is alerted of new ones. */
export function useReadMarks(conversationId: string, messages: ChatMessage[], isOnShow: boolean): void {
  const participantId = useParticipantId();
  const conversation = useConversations()?.find(({ id }) => id === conversationId);
  const hasCount = participantId !== null && (conversation?.unreadCount[participantId] ?? 0) > 0;
  const unread = messages.filter(({ sender, read }) => sender === CHAT_SENDER.ARTIST && !read);
  // Tried once: when the mark is refused, the database's client takes it back, and it would be set again without end.
  const tried = useRef('');
  const wanted = conversation ? [hasCount, ...unread.map(({ id }) => id)].join(' ') : '';

  useEffect(() => {
    if (!isOnShow) return;
    useChatsStore.setState({ currentConversationId: conversationId });
    tried.current = '';
    return () =>
      useChatsStore.setState(({ currentConversationId }) =>
        currentConversationId === conversationId ? { currentConversationId: null } : {},
      );
  }, [isOnShow, conversationId]);

  useEffect(() => {
    const [count, ...ids] = wanted.split(' ');
    if (!isOnShow || !participantId || wanted === tried.current || (count !== 'true' && ids.length === 0))
      return;
    tried.current = wanted;
    markAsRead(conversationId, participantId, ids).catch((error: unknown) => {
      console.warn('Failed to mark messages as read:', messageOf(error));
    });
  }, [isOnShow, participantId, conversationId, wanted]);
}
