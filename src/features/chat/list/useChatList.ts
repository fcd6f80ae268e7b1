/*
 * Joins the live conversations with the chat store and the current time, and has toChatList make
 * the rows. The subscription runs beside the query hook that supplies the conversations. Rows stay
 * null until both the participant's id and the conversations are there.
 */
import { useNowUntil } from '#/core/dates/useNowUntil';
import { useChatsStore } from '../chatsStore';
import { useParticipantId } from '../participants';
import type { ChatListItem } from '../records';
import { useConversationChanges } from '../useConversationChanges';
import { useConversations, useConversationsSubscription } from '../useConversations';
import { toChatList } from './chatList';

/** The rows of the chats tab, and what can be done with them. Null until they have come. */
export function useChatList() {
  const { mute, remove } = useConversationChanges();
  const participantId = useParticipantId();
  useConversationsSubscription();
  const conversations = useConversations();
  const { messagesByConversation, unlockedChats, pinnedConversationIds } = useChatsStore();
  // The ends of the viewer's own mutes, 0 where there is none. An ended mute changes no data, so
  // only a later `now` can unmute its row.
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

  return {
    chats,
    toggleMute: ({ id, muted }: ChatListItem) => mute(id, !muted),
    remove: ({ id }: ChatListItem) => remove(id),
  };
}
