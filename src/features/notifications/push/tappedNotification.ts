import { parseCreatedAtMs } from '#/core/dates/createdAt';
import type { NotificationTap } from '#/platform/systemNotifications';
import { type AppNotification, toKind, toSender } from '../records';

/** What was pressed on among the system's notifications, as one of the activity tab. Null when it tells nothing. */
export function toTappedNotification({ data }: NotificationTap): AppNotification | null {
  if (Object.keys(data).length === 0) return null;
  const textIn = (key: string) => (data[key] ? String(data[key]) : undefined);
  const { userId: _addressee, ...rest } = data;
  return {
    id: textIn('id') ?? textIn('notificationId') ?? '',
    userId: textIn('userId') ?? '',
    senderUserId: textIn('senderUserId'),
    type: toKind(data.type),
    contentType: toKind(data.contentType),
    contentId: textIn('contentId'),
    title: textIn('title'),
    message: textIn('message') ?? '',
    sender: toSender(data.sender),
    data: isRecord(data.data) ? data.data : rest,
    isRead: false,
    isActive: true,
    createdAt: new Date(parseCreatedAtMs(data.createdAt) || Date.now()),
  };
}

/** The app's own alerts also say as which of their artists somebody was told. */
export function isTapOf({ data }: NotificationTap, userId: string, participantId: string): boolean {
  const isFor = (addressee: unknown, id: string) => !addressee || addressee === id;
  return isFor(data.userId, userId) && isFor(data.participantId, participantId);
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
