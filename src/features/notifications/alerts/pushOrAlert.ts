import { AppState } from 'react-native';
import { useChatsStore } from '#/features/chat/chatsStore';
import { isConversationMuted } from '#/features/chat/muting';
import { getCurrentParticipantId, resolveConversationId } from '#/features/chat/participants';
import { BRINGS_PUSHES } from '#/platform/pushToken';
import { hasPushToken } from '../registerDevice';

// What happens is told twice: by a push, and by the live lists, of which the app makes an alert. A person hears it once.

/** By subject, how many alerts are ahead of their pushes; below zero, how many pushes are ahead of their alerts. */
const aheadOfPushes = new Map<string, number>();

function isFirst(teller: 'alert' | 'push', subject: string): boolean {
  const step = teller === 'alert' ? 1 : -1;
  const ahead = aheadOfPushes.get(subject) ?? 0;
  aheadOfPushes.set(subject, ahead + step);
  return ahead * step >= 0;
}

let returnedAt = 0;
AppState.addEventListener('change', (state) => {
  if (state === 'active') returnedAt = Date.now();
});

interface News {
  /** The notification, or the conversation in which somebody has written. */
  subject: string;
  happenedAt: number;
}

/**
 * The news, newest first, that want an alert. What happens while the app is away is pushed. Where no push comes, of all
 * that is found on the return only the latest is told.
 */
export function withoutPushed<Item>(news: Item[], toNews: (item: Item) => News): Item[] {
  const isMissed = (item: Item) => toNews(item).happenedAt < returnedAt;
  const latestMissed = news.find(isMissed);
  const isPushed = (item: Item) => AppState.currentState !== 'active' || isMissed(item);
  return news.filter((item) => {
    if (BRINGS_PUSHES && hasPushToken() && isPushed(item)) return false;
    return (!isMissed(item) || item === latestMissed) && isFirst('alert', toNews(item).subject);
  });
}

/**
 * Whether a push that arrives while the app is in front says nothing new. Messages to another artist of the account,
 * and notices that no list holds, are only pushed.
 */
export function isToldAlready(data: Record<string, unknown>): boolean {
  const { conversationId = data.conversationId } = (data.data ?? {}) as { conversationId?: unknown };
  if (conversationId) {
    const ownId = resolveConversationId(String(conversationId), getCurrentParticipantId());
    return ownId !== null && (isQuiet(ownId) || !isFirst('push', ownId));
  }
  const id = data.id || data.notificationId;
  return Boolean(id) && !isFirst('push', String(id));
}

/** Muted, or on show. */
function isQuiet(conversationId: string): boolean {
  const { participantId, remoteConversations, currentConversationId } = useChatsStore.getState();
  const conversation = remoteConversations?.find(({ id }) => id === conversationId);
  return (
    conversationId === currentConversationId ||
    (conversation !== undefined && participantId !== null && isConversationMuted(conversation, participantId))
  );
}
