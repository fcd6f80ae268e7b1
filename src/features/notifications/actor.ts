import { groupsOf } from './kinds';
import { type AppNotification, dataOf } from './records';

/** May be empty. */
export function activityActorName(notification: AppNotification): string {
  const { title, sender } = notification;
  if (!groupsOf(notification).includes('deed')) return title || sender?.fullName || '';
  return dataOf(notification, 'artistName') || title || sender?.username || sender?.fullName || '';
}

/** "Maren Skov" as well as "Maren Skovs". */
export const beginsWithActor = (message: string, actor: string): boolean =>
  actor !== '' && message.toLowerCase().startsWith(actor.toLowerCase());

/** The server's sentence goes on from the name, which stands before it anyway. It stays whole if it's nothing else. */
export function withoutActor(message: string, actor: string): string {
  const rest = message.slice(actor.length);
  return beginsWithActor(message, actor) && /^\s/.test(rest) ? rest.trim() : message;
}
