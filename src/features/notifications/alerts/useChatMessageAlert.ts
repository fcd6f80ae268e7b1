/*
 * Turns changes in the conversation list into at most one system notification per run of the
 * effect. The kept finder names the conversation with news, withoutPushed may drop it, and
 * triggerLocalNotification gets the rest, with the ids that a later press needs to find the
 * thread.
 */
import { useEffect, useState } from 'react';
import { DEFAULT_APP_NAME } from '#/core/constants/names';
import { useSession } from '#/core/session/sessionStore';
import { useChatsStore } from '#/features/chat/chatsStore';
import { useParticipantId } from '#/features/chat/participants';
import { useConversations } from '#/features/chat/useConversations';
import { watchForMessages } from './news';
import { withoutPushed } from './pushOrAlert';
import { triggerLocalNotification } from './triggerLocalNotification';

/** An alert for a message that comes while its conversation isn't on show. */
export function useChatMessageAlert(): void {
  const userId = useSession().user?.id;
  const participantId = useParticipantId();
  const conversations = useConversations();
  const currentConversationId = useChatsStore((state) => state.currentConversationId);
  // The finder made on the first render is kept in state, so later runs of the effect ask the same
  // one.
  const [findNews] = useState(watchForMessages);

  useEffect(() => {
    const news = findNews({ participantId, conversations, currentConversationId });
    const [conversation] = news ? withoutPushed([news], ({ id }) => id) : [];
    if (!conversation?.lastMessage) return;
    const { id, participantIds, participantNames, participantAvatars, lastMessage } = conversation;
    // With no other participant `peerId` is '', and a missing or empty name gives way to the
    // app's.
    const peerId = participantIds.find((one) => one !== participantId) ?? '';
    const name = participantNames[peerId] || DEFAULT_APP_NAME;
    // The id joins conversation and timestamp, so a later message in the same thread gets another
    // one.
    void triggerLocalNotification(name, lastMessage.text, {
      id: `${id}:${lastMessage.timestamp}`,
      type: 'chat',
      contentType: 'CHAT',
      conversationId: id,
      name,
      avatar: participantAvatars[peerId],
      userId,
      participantId,
    });
  }, [findNews, userId, participantId, conversations, currentConversationId]);
}
