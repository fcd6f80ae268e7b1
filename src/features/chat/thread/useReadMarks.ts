import { useEffect, useRef, useState } from 'react';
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
  // The messages turn read here as they are sent off: what is left of them isn't sent a second time.
  const [isMarking, setIsMarking] = useState(false);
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
    const isAllRead = count !== 'true' && ids.length === 0;
    if (!isOnShow || !participantId || isMarking || isAllRead || wanted === tried.current) return;
    tried.current = wanted;
    setIsMarking(true);
    markAsRead(conversationId, participantId, ids)
      .catch((error: unknown) => {
        console.warn('Failed to mark messages as read:', messageOf(error));
      })
      .finally(() => setIsMarking(false));
  }, [isOnShow, participantId, conversationId, wanted, isMarking]);
}
