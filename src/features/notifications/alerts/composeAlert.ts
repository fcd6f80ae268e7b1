import { DEFAULT_APP_NAME } from '#/core/constants/names';
import { withoutActor } from '../actor';
import { dataOf } from '../kinds';
import type { AppNotification } from '../records';

const NOTIFICATION_DEFAULT_TITLES: Partial<Record<string, string>> = {
  like: 'New Like',
  comment: 'New Comment',
  follow: 'New Follower',
  post: 'New Post',
  video: 'New Video',
  music: 'New Music',
  song: 'New Music',
  event: 'New Event',
};

/** The title says who, the body what they have done. */
export function composeAlert(notification: AppNotification): { title: string; body: string } {
  const { sender, type } = notification;
  const actor = dataOf(notification, 'actorName') || sender?.fullName || sender?.username;
  const title = notification.title?.trim() ?? '';
  const body = notification.message?.trim() ?? '';
  if (actor) {
    const done = withoutActor(body, actor);
    return { title: actor, body: done === body ? body : done.charAt(0).toUpperCase() + done.slice(1) };
  }
  if (title && title.toLowerCase() !== DEFAULT_APP_NAME.toLowerCase()) return { title, body };
  return { title: NOTIFICATION_DEFAULT_TITLES[type.toLowerCase()] ?? 'Activity', body };
}
