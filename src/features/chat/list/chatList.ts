/*
 * Merges three sources into the rows of the chat list: stored conversations, chats unlocked but
 * not stored yet, and messages that only this phone holds. Stored conversations go through toItem,
 * which may drop them, and the rest through toNewItem. Both ask newestCopy whether a local message
 * should replace the preview. Nothing here reads a clock or a store, so equal input gives equal
 * rows.
 */
import { comparable } from '#/core/search/findByText';
import { isMuteActive } from '../muting';
import { getOtherParticipantId } from '../participants';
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
  const { participantId, conversations, messagesByConversation, pinnedConversationIds: pinned } = known;
  const live = conversations.flatMap((conversation) => toItem(conversation, known) ?? []);
  // Holds the ids of dropped conversations too. Otherwise a deleted chat could return as a new one
  // through its unlocked entry.
  const listed = new Set(conversations.map(({ id }) => id));
  const begun = Object.keys(messagesByConversation).filter((id) => newestCopy(messagesByConversation[id]));
  const unlocked = [...new Set([...begun, ...Object.keys(known.unlockedChats)])]
    .filter((id) => id.split('_').includes(participantId) && !listed.has(id))
    .map((id) => toNewItem(id, known));
  // The sort looks at the pin alone. It is stable, so within each group the unlocked chats stay
  // ahead of the stored ones, and these keep the order in which they came in.
  return [...unlocked, ...live]
    .map((item) => ({ ...item, pinned: pinned[item.id] === true }))
    .sort((a, b) => Number(b.pinned) - Number(a.pinned));
}

/** Of a conversation that the database doesn't have yet. */
function toNewItem(id: string, known: Known): ChatListItem {
  const { participantId, unlockedChats, messagesByConversation } = known;
  const copy = newestCopy(messagesByConversation[id]);
  // Later spreads win: the defaults give way to the unlocked entry, and its updatedAt to that of a
  // copy. The last three fields stand behind the spreads so that neither can override them.
  return {
    id,
    profileId: getOtherParticipantId(id, participantId) ?? '',
    name: '',
    avatar: '',
    updatedAt: 0,
    preview: null,
    isNotSent: false,
    ...unlockedChats[id],
    ...(copy && shownOf(copy)),
    unreadCount: 0,
    pinned: false,
    muted: null,
  };
}

const shownOf = ({ text, outgoing, createdAtMs = 0 }: ChatMessage) => ({
  preview: text || CHAT_DEFAULT_MEDIA_TEXT,
  isNotSent: outgoing?.progress === 'failed',
  updatedAt: createdAtMs,
});

function toItem(conversation: ChatConversation, known: Known): ChatListItem | null {
  const { participantId, messagesByConversation, now } = known;
  const { id, participantIds, lastMessage, clearedAt, deletedFor, updatedAt } = conversation;
  const profileId = participantIds.find((one) => one !== participantId);
  if (!participantIds.includes(participantId) || !profileId) return null;

  const copy = newestCopy(messagesByConversation[id], lastMessage?.timestamp ?? 0);
  // A message counts only if it is newer than the viewer's clearing: cleared at 100, one of 100
  // stays hidden and one of 101 shows. Without a clearing the limit is 0.
  const isSeen = lastMessage !== null && lastMessage.timestamp > (clearedAt[participantId] ?? 0);
  if (deletedFor[participantId] && !isSeen && !copy) return null;

  const last = isSeen
    ? { preview: lastMessage.text || CHAT_DEFAULT_MEDIA_TEXT, updatedAt: lastMessage.timestamp }
    : { preview: null, updatedAt };
  return {
    id,
    profileId,
    name: conversation.participantNames[profileId] ?? '',
    avatar: conversation.participantAvatars[profileId] ?? '',
    isNotSent: false,
    ...(copy ? shownOf(copy) : last),
    unreadCount: conversation.unreadCount[participantId] ?? 0,
    pinned: false,
    muted: isMuteActive(conversation.mutedBy[participantId], conversation.mutedUntil[participantId], now),
  };
}

/**
 * What this phone alone knows of, as long as it is the newest. Only the server's times are compared: a phone's clock may
 * be wrong.
 */
function newestCopy(messages: ChatMessage[] = [], lastMessageAt = 0): ChatMessage | undefined {
  // Takes the last match in the array, whatever its creation time. A copy under way always
  // qualifies; an accepted or failed one does until the server has something later than what it
  // follows.
  return messages.findLast(
    ({ outgoing }) => outgoing && (outgoing.progress === 'underWay' || outgoing.follows >= lastMessageAt),
  );
}

/** By name and preview. */
export function searchChats(chats: ChatListItem[], typed: string): ChatListItem[] {
  // Both sides go through comparable, so that they are matched in the same form. A null preview
  // adds nothing, rather than the word "null".
  const sought = comparable(typed.trim());
  return chats.filter(({ name, preview }) => comparable(`${name}\n${preview ?? ''}`).includes(sought));
}
