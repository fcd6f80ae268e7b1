import type { AppNotification } from './records';

/** What a notification can be about. A vote, a chat message and a notice have words of their own. */
type NotificationKind =
  | 'post'
  | 'video'
  | 'music'
  | 'song'
  | 'event'
  | 'pledge'
  | 'album'
  | 'competition'
  | 'follow'
  | 'mention'
  | 'comment'
  | 'like'
  | 'pitch'
  | 'subscribe'
  | 'subscription'
  | 'reply';

export const ENGAGEMENT_KINDS = ['like', 'comment', 'reply', 'mention'] as const;

const VOTE_KINDS = ['vote', 'vote_received', 'vote_expired', 'entry_voted', 'vote_reminder', 'vote_results'];

const CHAT_KINDS = ['chat', 'message'];

/** In lower case, as the tables have it. */
export const contentTypeOf = ({ contentType }: AppNotification): string => contentType?.toLowerCase() ?? '';

/** A further value by its name. What comes with a push is text, or empty where there is nothing. */
export function dataOf({ data }: AppNotification, key: string): string | undefined {
  const value = data?.[key];
  return value === null || value === undefined || value === '' ? undefined : String(value);
}

export function matchesKind(notification: AppNotification, kind: NotificationKind): boolean {
  return notification.type === kind || contentTypeOf(notification) === kind;
}

export const isEngagementNotification = (notification: AppNotification): boolean =>
  ENGAGEMENT_KINDS.some((kind) => matchesKind(notification, kind));

export function isExclusiveNotification(notification: AppNotification): boolean {
  return ['true', '1'].includes(dataOf(notification, 'isExclusive') ?? '');
}

export const isVoteNotification = (notification: AppNotification): boolean =>
  dataOf(notification, 'voteId') !== undefined || isOneOf(notification, VOTE_KINDS);

export const isChatNotification = (notification: AppNotification): boolean =>
  dataOf(notification, 'conversationId') !== undefined || isOneOf(notification, CHAT_KINDS);

function isOneOf(notification: AppNotification, kinds: readonly string[]): boolean {
  const { type } = notification;
  const names = [type, contentTypeOf(notification), dataOf(notification, 'type')?.toLowerCase()];
  return names.some((name) => name !== undefined && kinds.includes(name));
}
