/*
 * Words a notification for its row and picks its activity type. The actor is taken off the front
 * of the server's message and the title off its end; then a sentence in the reader's language is
 * looked for. Where there is none, the rest of the message serves, and where that is empty, the
 * text for the activity type. The present only matters for the deadline of an invitation.
 */
import type { TranslationFunction } from '#/core/texts/translate';
import { activityActorName, beginsWithActor, withoutActor } from '../actor';
import { groupsOf, isChatNotification, isExclusiveNotification, isVoteNotification, KINDS } from '../kinds';
import { type AppNotification, dataOf, kindsOf } from '../records';
import { ACTIVITY_TYPES, type ActivityType } from './activityTypes';

/** One sentence, with a title in it that stands out, and up to two lines below. */
interface ActivityWords {
  /**
   * Empty if nobody is named, or if the action begins with the name itself.
   */
  actor: string;
  action: string;
  highlight?: string;
  suffix?: string;
  subtitle?: string;
  quote?: string;
}

type Translate = TranslationFunction<'Activity'>;

/** The kinds of row, each with its badge. */
export function mapNotificationTypeToActivityType(notification: AppNotification): ActivityType {
  // This order counts: exclusive content and votes get their badge whatever the content type says.
  if (isExclusiveNotification(notification)) return ACTIVITY_TYPES.EXCLUSIVE;
  if (isVoteNotification(notification)) return ACTIVITY_TYPES.COMPETITION;
  const { contentType } = notification;
  return contentType ? KINDS[contentType].badge : ACTIVITY_TYPES.POST;
}

export function activityWords(notification: AppNotification, t: Translate, now = Date.now()): ActivityWords {
  const actor = activityActorName(notification);
  const title = titleIn(notification);
  const message = withoutActor(notification.message?.trim() ?? '', actor);
  // The title is shown as the highlight, so it's cut here: “started Draw” becomes “started”.
  const ownWords = title && message.endsWith(title) ? message.slice(0, -title.length).trimEnd() : message;
  const type = mapNotificationTypeToActivityType(notification);
  const action = activityActionMessage(notification, t);
  // The name is left out only before the server's own words: “Marens afstemning slutter” must not
  // follow another “Maren”. The two lower lines are filled in only if some group is neither news
  // nor server.
  return {
    actor: action === null && beginsWithActor(ownWords, actor) ? '' : actor,
    action: (action ?? ownWords) || t.withFallback(`actions.${type}`, ''),
    highlight: title,
    suffix: pitchReplySuffix(notification, t, now),
    ...(groupsOf(notification).some((group) => group !== 'news' && group !== 'server') && {
      subtitle: dataOf(notification, 'detail'),
      quote: dataOf(notification, 'quote'),
    }),
  };
}

/** What this person has done, in the reader's language. Null where only the server has words for it. */
function activityActionMessage(notification: AppNotification, t: Translate): string | null {
  if (isVoteNotification(notification) || isChatNotification(notification)) return null;
  const data = (key: string) => dataOf(notification, key);
  // Only the first kind decides the sentence. With no kind it counts as news without an action,
  // which can still be exclusive.
  const [kind] = kindsOf(notification);
  const { group, action } = kind ? KINDS[kind] : { group: 'news', action: null };

  // Has to come before the general action, or an exclusive post would be told as an ordinary one.
  if (group === 'news' && isExclusiveNotification(notification)) return t('actions.exclusive');
  // Without a pitchAction it's an application. An action that has no text gives null, so the
  // server's words are used.
  if (kind === 'pitch') return t.withFallback(`pitch.${data('pitchAction') ?? 'applied'}`, '') || null;
  if (kind === 'competition') {
    if (data('competitionAction') === 'entered') return t('actions.entered');
    return data('competitionAction') === 'started' ? t('actions.competition') : null;
  }
  if (group === 'engagement') {
    // An entry is spoken of as a competition. The sentence has a place for the content, so without
    // a text for it the answer is null.
    const about = data('contentKind')?.toLowerCase();
    const content = about && t.withFallback(`contentTypes.${about === 'entry' ? 'competition' : about}`, '');
    return content && action ? t(action, { content }) : null;
  }
  return action && t(action);
}

/** Of the competition or the pitch. */
function titleIn(notification: AppNotification): string | undefined {
  // Kinds without a title key vanish in the flatMap, so the first element is the first key there
  // is.
  const key = kindsOf(notification).flatMap((kind) => KINDS[kind].titleKey ?? [])[0];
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
  // Put as a negation so that NaN, from a deadline that can't be read, ends here too.
  if (!(remainingMs > 0)) return '0m';
  const minutes = Math.floor(remainingMs / MINUTE_MS);
  const hours = Math.floor(minutes / 60);
  const days = Math.floor(hours / 24);
  // The hours beyond whole days: 49 give 2d 1h, and 48 give 2d 0h.
  if (days > 0) return `${days}d ${hours % 24}h`;
  // 30 seconds are 0 whole minutes but read 1m, so 0m is left to deadlines that have passed.
  return hours > 0 ? `${hours}h` : `${Math.max(minutes, 1)}m`;
}
