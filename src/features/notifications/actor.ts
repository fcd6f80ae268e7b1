import { dataOf, matchesKind } from './kinds';
import type { AppNotification } from './records';

/** Kinds whose title may be something else than the name of who did it. */
const NAMED_IN_DATA = ['pledge', 'pitch', 'follow', 'subscribe', 'subscription'] as const;

/** May be empty. */
export function activityActorName(notification: AppNotification): string {
  const { title, sender } = notification;
  if (!NAMED_IN_DATA.some((kind) => matchesKind(notification, kind))) return title || sender?.fullName || '';
  return dataOf(notification, 'artistName') || title || sender?.username || sender?.fullName || '';
}

/** The server's sentence goes on from the name, which stands before it anyway. It stays whole if it's nothing else. */
export function withoutActor(message: string, actor: string): string {
  const isNamed = actor !== '' && message.toLowerCase().startsWith(actor.toLowerCase());
  return (isNamed && message.slice(actor.length).trim()) || message;
}
