import { isConversationMuted } from '../../chat/muting';
import type { ChatConversation } from '../../chat/records';
import type { AppNotification } from '../records';

/** Of more than these, only the newest are told by themselves. */
const MOST_ALERTS = 20;

interface NotificationList {
  notifications: AppNotification[];
  /** The stored list isn't: it only shows what was known before. */
  isLive: boolean;
}

/** Asked with each list, it answers with what has just happened. A person's first live list only says what is known. */
export function watchForActivity() {
  const seen = new Set<string>();
  let knownTo: string | null = null;

  return (userId: string | null, { notifications, isLive }: NotificationList): AppNotification[] => {
    const unseen = notifications.slice(0, MOST_ALERTS).filter(({ id }) => !seen.has(id));
    for (const { id } of notifications) seen.add(id);
    const isFirst = knownTo !== userId;
    if (isFirst) knownTo = isLive ? userId : null;
    return isFirst ? [] : unseen.filter(({ isActive, isRead }) => isActive && !isRead);
  };
}

interface ChatState {
  participantId: string | null;
  /** Null until they have come. */
  conversations: ChatConversation[] | null;
  /** The one that somebody looks at. */
  currentConversationId: string | null;
}

/**
 * Likewise for messages: one conversation a time, and none that is muted or on show. Where the last message was taken
 * back, an older one stands in its place, which is no news.
 */
export function watchForMessages() {
  const latestSeen = new Map<string, number>();
  let knownTo: string | null = null;

  return ({ participantId, conversations, currentConversationId }: ChatState): ChatConversation | null => {
    if (!participantId || !conversations) {
      knownTo = null;
      return null;
    }
    const isFirst = knownTo !== participantId;
    knownTo = participantId;
    const isOnShow = ({ id }: ChatConversation) => id === currentConversationId;
    const isUnread = ({ unreadCount }: ChatConversation) => (unreadCount[participantId] ?? 0) > 0;

    const unseen = conversations.filter(
      (conversation) => timeOfLast(conversation) > (latestSeen.get(conversation.id) ?? 0),
    );
    for (const conversation of unseen) {
      // A read mark for the message before may still be on its way: then this one only counts as unread a moment later.
      if (isFirst || isOnShow(conversation) || isUnread(conversation)) {
        latestSeen.set(conversation.id, timeOfLast(conversation));
      }
    }
    const news = unseen.filter(
      (conversation) =>
        isUnread(conversation) &&
        !isOnShow(conversation) &&
        conversation.lastMessage?.senderId !== participantId &&
        !isConversationMuted(conversation, participantId),
    );
    return isFirst ? null : (news.at(-1) ?? null);
  };
}

const timeOfLast = ({ lastMessage }: ChatConversation) => lastMessage?.timestamp ?? 0;
