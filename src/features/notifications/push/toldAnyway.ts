import { getCurrentParticipantId, resolveConversationId } from '#/features/chat/participants';

/**
 * Whether the app, which is in front, tells of a push by itself: it does of all notifications, and of messages to whom
 * it is used as. Those to another artist of the account are only pushed.
 */
export function isToldAnyway(data: Record<string, unknown>): boolean {
  const { conversationId = data.conversationId } = (data.data ?? {}) as { conversationId?: unknown };
  if (conversationId)
    return resolveConversationId(String(conversationId), getCurrentParticipantId()) !== null;
  return Boolean(data.id || data.notificationId);
}
