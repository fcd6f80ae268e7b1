/*
 * Heads an alert with the actor, else with the notification's own title, else with a title for its
 * type.
 */
import { DEFAULT_APP_NAME } from '#/core/constants/names';
import { withoutActor } from '../actor';
import { KINDS } from '../kinds';
import { type AppNotification, dataOf } from '../records';

/** The title says who, the body what they have done. */
export function composeAlert(notification: AppNotification): { title: string; body: string } {
  const { sender, type } = notification;
  const actor = dataOf(notification, 'actorName') || sender?.fullName || sender?.username;
  const title = notification.title?.trim() ?? '';
  const body = notification.message?.trim() ?? '';
  if (actor) {
    const done = withoutActor(body, actor);
    // Only a sentence that lost its name gets a capital; a message left whole stays as written.
    return { title: actor, body: done === body ? body : done.charAt(0).toUpperCase() + done.slice(1) };
  }
  // The app's name alone, in any case, doesn't count as a title.
  if (title && title.toLowerCase() !== DEFAULT_APP_NAME.toLowerCase()) return { title, body };
  return { title: type ? KINDS[type].alertTitle : 'Activity', body };
}
