/**
 * What a notification can be about; `KINDS` has all that the app makes of it. Of one that is about two, such as a like of
 * a post, the first here gives the words.
 */
const NOTIFICATION_KINDS = [
  'pledge',
  'follow',
  'subscribe',
  'pitch',
  'like',
  'comment',
  'reply',
  'mention',
  'competition',
  'post',
  'video',
  'song',
  'event',
  'album',
  'vote',
  'chat',
] as const;

export type NotificationKind = (typeof NOTIFICATION_KINDS)[number];

/** A notification of the back end's. The app changes nothing in it but `isRead`. */
export interface AppNotification {
  id: string;
  /** The addressee. */
  userId: string;
  isActive: boolean;
  isRead?: boolean;
  /** What has happened. Null for a notice, and for what this version doesn't know. */
  type: NotificationKind | null;
  /** What it has happened to: often the same. */
  contentType: NotificationKind | null;
  contentId?: string;
  title?: string;
  message: string;
  senderUserId?: string;
  sender?: { id: string; username?: string; fullName?: string; profileUrl?: string };
  /** What else belongs to the kind. */
  data?: Record<string, unknown>;
  /** A text when the record comes from the stored copy. */
  createdAt?: Date | string;
  updatedAt?: Date | string;
}

const SECOND_NAMES: ReadonlyMap<string, string> = new Map([
  ['music', 'song'],
  ['subscription', 'subscribe'],
  ['message', 'chat'],
  ['vote_received', 'vote'],
  ['vote_expired', 'vote'],
  ['entry_voted', 'vote'],
  ['vote_reminder', 'vote'],
  ['vote_results', 'vote'],
]);

/** By any of the names that back ends have for it. */
export function toKind(told: unknown): NotificationKind | null {
  const name = String(told).toLowerCase();
  return NOTIFICATION_KINDS.find((kind) => kind === (SECOND_NAMES.get(name) ?? name)) ?? null;
}

/** One notification whose words are no text must not take the whole list away. */
export const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

export function toSender(told: unknown): AppNotification['sender'] {
  if (typeof told !== 'object' || told === null) return undefined;
  const { id, username, fullName, profileUrl } = told as Record<string, unknown>;
  return {
    id: textOf(id),
    username: textOf(username),
    fullName: textOf(fullName),
    profileUrl: textOf(profileUrl),
  };
}

/** All that it is about, what gives the words first. */
export const kindsOf = ({ type, contentType }: AppNotification): NotificationKind[] =>
  NOTIFICATION_KINDS.filter((kind) => kind === type || kind === contentType);

/** A further value by its name. What comes with a push is text, or empty where there is nothing. */
export function dataOf({ data }: AppNotification, key: string): string | undefined {
  const value = data?.[key];
  return value === null || value === undefined || value === '' ? undefined : String(value);
}
