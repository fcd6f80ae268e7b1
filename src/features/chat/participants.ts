import { getSavedSession, useSession } from '#/core/session/sessionStore';

/**
 * Who takes part in conversations: a profile, so that each artist of an account has conversations of its own. A
 * conversation's id is both participants' ids, in the order of their characters, with "_" between them.
 */

/** Null when nobody is signed in. */
export function getCurrentParticipantId(): string | null {
  const user = getSavedSession()?.user;
  return user ? user.profileId || user.id : null;
}

export function useParticipantId(): string | null {
  const { user } = useSession();
  return user ? user.profileId || user.id : null;
}

export function conversationIdOf(participantId: string, otherId: string): string {
  return [participantId, otherId].sort().join('_');
}

/** Takes a conversation's id or the other participant's. Null when it can't be one of this participant's. */
export function resolveConversationId(
  conversationOrPeer: string | null | undefined,
  ownId: string | null,
): string | null {
  const peer = getOtherParticipantId(conversationOrPeer, ownId);
  return peer && ownId && conversationIdOf(ownId, peer);
}

/** The same for the other participant. */
export function getOtherParticipantId(
  conversationOrPeer: string | null | undefined,
  ownId: string | null,
): string | null {
  if (!conversationOrPeer || !ownId) return null;
  const ids = conversationOrPeer.split('_');
  const others = ids.filter((id) => id !== ownId);
  const isOwn = ids.length === 1 || (ids.length === 2 && ids.includes(ownId));
  return (isOwn && others[0]) || null;
}
