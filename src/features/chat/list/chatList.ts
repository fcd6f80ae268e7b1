import { isMuteActive } from '../muting';
import {
  CHAT_DEFAULT_MEDIA_TEXT,
  type ChatConversation,
  type ChatListItem,
  type ChatMessage,
  type UnlockedChat,
} from '../records';

interface Known {
  participantId: string;
  conversations: ChatConversation[];
  messagesByConversation: Record<string, ChatMessage[]>;
  unlockedChats: Record<string, UnlockedChat>;
  pinnedConversationIds: Record<string, boolean>;
  now: number;
}

/** The rows of the chats tab: pinned ones first, then the newest activity. */
export function toChatList(known: Known): ChatListItem[] {
  const { participantId, conversations, unlockedChats, pinnedConversationIds: pinned } = known;
  const live = conversations.flatMap((conversation) => toItem(conversation, known) ?? []);
  const listed = new Set(conversations.map(({ id }) => id));
  const unlocked = Object.entries(unlockedChats)
    .filter(([id]) => id.split('_').includes(participantId) && !listed.has(id))
    .map(([id, chat]) => ({
      ...chat,
      id,
      preview: null,
      isNotSent: false,
      unreadCount: 0,
      pinned: false,
      muted: null,
    }));
  return [...unlocked, ...live]
    .map((item) => ({ ...item, pinned: pinned[item.id] === true }))
    .sort((a, b) => Number(b.pinned) - Number(a.pinned));
}

function toItem(conversation: ChatConversation, known: Known): ChatListItem | null {
  const { participantId, messagesByConversation, now } = known;
  const { id, participantIds, lastMessage, clearedAt, deletedFor, updatedAt } = conversation;
  const profileId = participantIds.find((one) => one !== participantId);
  if (!participantIds.includes(participantId) || !profileId) return null;

  const copy = newestCopy(messagesByConversation[id] ?? [], lastMessage?.timestamp ?? 0);
  const isSeen = lastMessage !== null && lastMessage.timestamp > (clearedAt[participantId] ?? 0);
  if (deletedFor[participantId] && !isSeen && !copy) return null;

  const last = copy ?? (isSeen ? lastMessage : null);
  return {
    id,
    profileId,
    name: conversation.participantNames[profileId] ?? '',
    avatar: conversation.participantAvatars[profileId] ?? '',
    preview: last && (last.text || CHAT_DEFAULT_MEDIA_TEXT),
    isNotSent: copy?.outgoing?.progress === 'failed',
    updatedAt: copy?.createdAtMs ?? (isSeen ? lastMessage.timestamp : updatedAt),
    unreadCount: conversation.unreadCount[participantId] ?? 0,
    pinned: false,
    muted: isMuteActive(conversation.mutedBy[participantId], conversation.mutedUntil[participantId], now),
  };
}

/**
 * What this phone alone knows of, as long as it is the newest. Only the server's times are compared: a phone's clock may
 * be wrong.
 */
function newestCopy(messages: ChatMessage[], lastMessageAt: number): ChatMessage | undefined {
  return messages.findLast(
    ({ outgoing }) => outgoing && (outgoing.progress === 'underWay' || outgoing.follows >= lastMessageAt),
  );
}

/** By name and preview. */
export function searchChats(chats: ChatListItem[], typed: string): ChatListItem[] {
  const sought = typed.trim().toLowerCase();
  return chats.filter(({ name, preview }) => `${name}\n${preview ?? ''}`.toLowerCase().includes(sought));
}
