import type { TranslationFunction } from '#/core/texts/translate';
import { activityActorName, withoutActor } from '../actor';
import {
  contentTypeOf,
  dataOf,
  ENGAGEMENT_KINDS,
  isChatNotification,
  isExclusiveNotification,
  isVoteNotification,
  matchesKind,
} from '../kinds';
import type { AppNotification } from '../records';
import { ACTIVITY_TYPES, type ActivityType } from './activityTypes';

/** One sentence, with a title in it that stands out, and up to two lines below. */
interface ActivityWords {
  actor: string;
  action: string;
  highlight?: string;
  suffix?: string;
  subtitle?: string;
  quote?: string;
}

type Translate = TranslationFunction<'Activity'>;

const TYPE_BY_CONTENT: Record<string, ActivityType> = {
  post: ACTIVITY_TYPES.POST,
  video: ACTIVITY_TYPES.VIDEO,
  music: ACTIVITY_TYPES.SONG,
  song: ACTIVITY_TYPES.SONG,
  event: ACTIVITY_TYPES.EVENT,
  pledge: ACTIVITY_TYPES.PLEDGE,
  pitch: ACTIVITY_TYPES.PITCH,
  album: ACTIVITY_TYPES.ALBUM,
  competition: ACTIVITY_TYPES.COMPETITION,
  follow: ACTIVITY_TYPES.FOLLOW,
  mention: ACTIVITY_TYPES.REPLY,
  comment: ACTIVITY_TYPES.REPLY,
  reply: ACTIVITY_TYPES.REPLY,
  like: ACTIVITY_TYPES.LIKE,
  subscribe: ACTIVITY_TYPES.FOLLOW,
  subscription: ACTIVITY_TYPES.FOLLOW,
};

/** The kinds of row, each with its badge. */
export function mapNotificationTypeToActivityType(notification: AppNotification): ActivityType {
  if (isExclusiveNotification(notification)) return ACTIVITY_TYPES.EXCLUSIVE;
  if (isVoteNotification(notification)) return ACTIVITY_TYPES.COMPETITION;
  return TYPE_BY_CONTENT[contentTypeOf(notification)] ?? ACTIVITY_TYPES.POST;
}

export function activityWords(notification: AppNotification, t: Translate, now = Date.now()): ActivityWords {
  const actor = activityActorName(notification);
  const title = titleIn(notification);
  const message = withoutActor(notification.message?.trim() ?? '', actor);
  const ownWords = title && message.endsWith(title) ? message.slice(0, -title.length).trimEnd() : message;
  const type = mapNotificationTypeToActivityType(notification);
  return {
    actor,
    action: (actionOf(notification, t) ?? ownWords) || t.withFallback(`actions.${type}`, ''),
    highlight: title,
    suffix: pitchReplySuffix(notification, t, now),
    ...(WITH_DETAILS.some((kind) => matchesKind(notification, kind)) && {
      subtitle: dataOf(notification, 'detail'),
      quote: dataOf(notification, 'quote'),
    }),
  };
}

const ACTION_KINDS = ['pledge', 'follow', 'subscribe', 'subscription'] as const;
const WITH_DETAILS = [...ENGAGEMENT_KINDS, ...ACTION_KINDS, 'competition', 'pitch'] as const;
const CONTENT_KINDS = ['post', 'video', 'music', 'song', 'event', 'album'] as const;

/** What this person has done, in the reader's language. Null where only the server has words for it. */
function actionOf(notification: AppNotification, t: Translate): string | null {
  if (isVoteNotification(notification) || isChatNotification(notification)) return null;
  const data = (key: string) => dataOf(notification, key);

  const done = ACTION_KINDS.find((kind) => matchesKind(notification, kind));
  if (done) return t(`actions.${done === 'subscription' ? 'subscribe' : done}`);
  if (matchesKind(notification, 'pitch')) {
    return t.withFallback(`pitch.${data('pitchAction') ?? 'applied'}`, '') || null;
  }
  const engagement = ENGAGEMENT_KINDS.find((kind) => matchesKind(notification, kind));
  if (engagement) {
    const kind = data('contentKind')?.toLowerCase();
    const content = kind && t.withFallback(`contentTypes.${kind === 'entry' ? 'competition' : kind}`, '');
    return content ? t(`engagement.${engagement}`, { content }) : null;
  }
  if (matchesKind(notification, 'competition')) {
    const action = data('competitionAction');
    if (action === 'entered') return t('actions.entered');
    return action === 'started' ? t('actions.competition') : null;
  }
  if (isExclusiveNotification(notification)) return t('actions.exclusive');
  const content = CONTENT_KINDS.find((kind) => matchesKind(notification, kind));
  return content ? t(`actions.${content === 'music' ? 'song' : content}`) : null;
}

/** Of the competition or the pitch. */
function titleIn(notification: AppNotification): string | undefined {
  const isOf = (kind: 'competition' | 'pitch') => matchesKind(notification, kind);
  const key = isOf('competition') ? 'competitionTitle' : isOf('pitch') ? 'pitchTitle' : null;
  return (key && dataOf(notification, key)?.trim()) || undefined;
}

const MINUTE_MS = 60_000;

/** How long an invited artist has to answer. */
function pitchReplySuffix(notification: AppNotification, t: Translate, now: number): string | undefined {
  const deadline = dataOf(notification, 'invitationDeadline');
  if (dataOf(notification, 'pitchAction') !== 'invited' || !deadline) return undefined;
  return t('pitch.replyTime', { time: timeToReply(Date.parse(deadline) - now) });
}

function timeToReply(remainingMs: number): string {
  if (!(remainingMs > 0)) return '0m';
  const minutes = Math.floor(remainingMs / MINUTE_MS);
  const hours = Math.floor(minutes / 60);
  const days = Math.floor(hours / 24);
  if (days > 0) return `${days}d ${hours % 24}h`;
  return hours > 0 ? `${hours}h` : `${Math.max(minutes, 1)}m`;
}
