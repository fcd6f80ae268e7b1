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

/** After a return, the lists bring what has happened meanwhile. When that was can't tell it: a phone's clock may be wrong. */
const CATCHING_UP_MS = 10_000;

let returnedAt = 0;
AppState.addEventListener('change', (state) => {
  if (state === 'active') returnedAt = Date.now();
});

/**
 * The news, newest first, that want an alert. What happens while the app is away is pushed. Where no push comes, of all
 * that is found on the return only the latest is told. The subject is the notification's id, or the conversation's.
 */
export function withoutPushed<Item>(news: Item[], subjectOf: (item: Item) => string): Item[] {
  const isCatchingUp = Date.now() - returnedAt < CATCHING_UP_MS;
  const isPushed = isCatchingUp || AppState.currentState !== 'active';
  if (BRINGS_PUSHES && hasPushToken() && isPushed) return [];
  return (isCatchingUp ? news.slice(0, 1) : news).filter((item) => isFirst('alert', subjectOf(item)));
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
