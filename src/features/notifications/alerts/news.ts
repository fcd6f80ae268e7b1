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

/** Likewise for messages: one conversation a time, and none that is muted or on show. */
export function watchForMessages() {
  const seen = new Set<string>();
  let knownTo: string | null = null;

  return ({ participantId, conversations, currentConversationId }: ChatState): ChatConversation | null => {
    if (!participantId || !conversations) {
      knownTo = null;
      return null;
    }
    const unseen = conversations.filter((conversation) => !seen.has(keyOf(conversation)));
    for (const conversation of unseen) seen.add(keyOf(conversation));
    const isFirst = knownTo !== participantId;
    knownTo = participantId;
    const news = unseen.filter(
      (conversation) =>
        conversation.id !== currentConversationId &&
        conversation.lastMessage?.senderId !== participantId &&
        (conversation.unreadCount[participantId] ?? 0) > 0 &&
        !isConversationMuted(conversation, participantId),
    );
    return isFirst ? null : (news.at(-1) ?? null);
  };
}

const keyOf = ({ id, lastMessage }: ChatConversation) =>
  `${id}:${lastMessage?.timestamp ?? 0}:${lastMessage?.text ?? ''}`;
