import { groupsOf } from './kinds';
import { type AppNotification, dataOf } from './records';

/** May be empty. */
export function activityActorName(notification: AppNotification): string {
  const { title, sender } = notification;
  if (!groupsOf(notification).includes('deed')) return title || sender?.fullName || '';
  return dataOf(notification, 'artistName') || title || sender?.username || sender?.fullName || '';
}

/** What follows on the name with which a sentence begins; null if it begins with something else. */
function afterActor(message: string, actor: string): string | null {
  const isNamed = actor !== '' && message.toLowerCase().startsWith(actor.toLowerCase());
  return isNamed ? message.slice(actor.length) : null;
}

/** The server's sentence goes on from the name, which stands before it anyway. It stays whole if it's nothing else. */
export function withoutActor(message: string, actor: string): string {
  const rest = afterActor(message, actor) ?? '';
  return /^\s/.test(rest) ? rest.trim() : message;
}

/** "Maren Skovs afstemning slutter", "Maren Skov’s poll ends": no name need stand before that. */
export function beginsWithActor(message: string, actor: string): boolean {
  const rest = afterActor(message, actor);
  return rest !== null && /^['’]?s?(?!\p{L})/u.test(rest);
}
