/*
 * Checks the sentence and the activity type that a notification leads to, then the time left to
 * answer an invitation and the wording of a notification's age. The fields of a case become a
 * notification through `notice`, and `sentence` joins the parts of the answer, so a case reads as
 * plain text. The present is passed in as NOW, so no result hangs on the clock.
 */
import { getTranslationFunction } from '#/core/texts/translate';
import { notice, type Told } from '../notification.fixture';
import { formatNotificationTimestamp } from './notificationTime';
import { activityWords, mapNotificationTypeToActivityType } from './wording';

/**
 * Noon in UTC, so the date a week before is Dec 16 in time zones from UTC-12 to just short of
 * UTC+12.
 */
const NOW = Date.parse('2026-12-23T12:00:00Z');
const HOUR = 3_600_000;
const inMs = (ms: number) => new Date(NOW + ms).toISOString();

/**
 * Empty parts drop out before the join, so a missing actor leaves no space in front. The suffix is
 * added without a space, as it begins with its own full stop.
 */
function sentence(fields: Told, language: 'en' | 'da' = 'en'): string {
  const t = getTranslationFunction(language, 'Activity');
  const { actor, action, highlight, suffix = '' } = activityWords(notice(fields), t, NOW);
  return [actor, action, highlight && `“${highlight}”`].filter(Boolean).join(' ') + suffix;
}

/**
 * The title and the artist's name differ, which shows which of the two became the actor.
 */
const by = { title: 'Maren', data: { artistName: 'Maren Skov' } };

// Each row holds the content type, the other fields, the sentence and the activity type. The title
// “ Draw ” is trimmed and then cut from the end of the message, so it isn't said twice.
test.each<[string, Told, string, string]>([
  ['LIKE', { data: { contentKind: 'video' } }, 'liked your video', 'like'],
  ['LIKE', { message: 'Maren liked this' }, 'Maren liked this', 'like'],
  ['POST', { type: 'like', data: { contentKind: 'post' } }, 'liked your post', 'post'],
  ['COMMENT', { data: { contentKind: 'entry' } }, 'commented on your competition', 'reply'],
  ['FOLLOW', by, 'Maren Skov started following you', 'follow'],
  ['SUBSCRIPTION', by, 'Maren Skov subscribed to your profile', 'follow'],
  ['POST', { title: 'Maren' }, 'Maren shared a new post', 'post'],
  ['POST', { title: 'Maren', data: { isExclusive: true } }, 'Maren dropped exclusive content', 'exclusive'],
  ['POST', { title: 'Maren', data: { isExclusive: 'false' } }, 'Maren shared a new post', 'post'],
  [
    'COMPETITION',
    { message: 'Maren started Draw', title: 'Maren', data: { competitionTitle: ' Draw ' } },
    'Maren started “Draw”',
    'competition',
  ],
  [
    'COMPETITION',
    { data: { type: 'VOTE_RESULTS' }, message: 'Draw has a winner' },
    'Draw has a winner',
    'competition',
  ],
  [
    'PITCH',
    { title: 'Maren', data: { pitchTitle: 'Quay' } },
    'Maren has submitted an application for “Quay”',
    'pitch',
  ],
  ['SYSTEM', { type: 'system', title: 'Tolvenrik', message: 'is back' }, 'Tolvenrik is back', 'post'],
  [
    'VOTE',
    { title: 'Maren', message: 'Marens afstemning slutter' },
    'Marens afstemning slutter',
    'competition',
  ],
  ['LIKE', { title: 'Li', message: 'liked this' }, 'Li liked this', 'like'],
  ['MERCHANDISE', { message: 'New shirts' }, 'New shirts', 'post'],
])('%s %j', (contentType, fields, text, type) => {
  expect(sentence({ contentType, ...fields })).toBe(text);
  expect(mapNotificationTypeToActivityType(notice({ contentType, ...fields }))).toBe(type);
});

test('a Danish reader gets Danish sentences', () => {
  expect(sentence({ contentType: 'LIKE', title: 'Maren', data: { contentKind: 'album' } }, 'da')).toBe(
    'Maren synes godt om dit album',
  );
});

// 49 hours are 2 days and 1 hour; of 3.5 hours the half is dropped. Less than a minute still
// counts as one, while a past deadline gives 0m.
test.each([
  [49 * HOUR, '2d 1h'],
  [3.5 * HOUR, '3h'],
  [30_000, '1m'],
  [-HOUR, '0m'],
  [Number.NaN, '0m'],
])('an invitation that ends in %d ms', (remaining, time) => {
  // NaN stands for a deadline that can't be read as a date.
  const invitationDeadline = Number.isNaN(remaining) ? 'soon' : inMs(remaining);
  const data = { pitchAction: 'invited', pitchTitle: 'Quay', invitationDeadline };
  expect(sentence({ contentType: 'PITCH', data })).toBe(
    `has sent you an invite for “Quay”. You have ${time} to reply`,
  );
});

// Most ages lie right at an edge, such as one millisecond short of a day or a week. A time in the
// future counts as now.
test.each([
  [59_000, 'Just now'],
  [60_000, '1m ago'],
  [24 * HOUR - 1, '23h ago'],
  [7 * 24 * HOUR - 1, '6d ago'],
  [7 * 24 * HOUR, 'Dec 16'],
  [-HOUR, 'Just now'],
])('%d ms ago', (age, text) => {
  expect(formatNotificationTimestamp(inMs(-age), NOW)).toBe(text);
  // A Date has to read the same as the ISO string.
  expect(formatNotificationTimestamp(new Date(NOW - age), NOW)).toBe(text);
});
