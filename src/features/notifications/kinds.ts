import type { TranslationKey } from '#/core/texts/keys';
import type { ActivityType } from './activity/activityTypes';
import {
  albumTarget,
  competitionTarget,
  eventTarget,
  followerTarget,
  type NotificationTarget,
  otherTarget,
  pitchTarget,
  pledgeTarget,
  postTarget,
  reactionTarget,
  songTarget,
  subscriberTarget,
  videoTarget,
} from './press/targets';
import { type AppNotification, dataOf, kindsOf, type NotificationKind, toKind } from './records';

interface Kind {
  /** News can be exclusive, deeds name the person in `data`, and "server" has no words but the back end's. */
  group: 'news' | 'deed' | 'engagement' | 'competition' | 'server';
  /** Of its row in the activity list. */
  badge: ActivityType;
  /** What has been done. Null when the kind alone doesn't say it. */
  action: TranslationKey<'Activity'> | null;
  /** Where `data` has the title that stands out in the sentence. */
  titleKey: 'competitionTitle' | 'pitchTitle' | null;
  /** Of an alert that doesn't say who has done it. */
  alertTitle: string;
  /** Where a press leads. */
  open: (notification: AppNotification) => NotificationTarget | null;
}

const NEWS = { group: 'news', titleKey: null } as const;
const DEED = { group: 'deed', titleKey: null, alertTitle: 'Activity' } as const;
const ENGAGEMENT = { group: 'engagement', titleKey: null, open: reactionTarget } as const;
const SERVER = {
  group: 'server',
  action: null,
  titleKey: null,
  alertTitle: 'Activity',
  open: otherTarget,
} as const;

/** All that the app makes of a notification of each kind. */
export const KINDS: Readonly<Record<NotificationKind, Kind>> = {
  post: { ...NEWS, badge: 'post', action: 'actions.post', alertTitle: 'New Post', open: postTarget },
  video: { ...NEWS, badge: 'video', action: 'actions.video', alertTitle: 'New Video', open: videoTarget },
  song: { ...NEWS, badge: 'song', action: 'actions.song', alertTitle: 'New Music', open: songTarget },
  event: { ...NEWS, badge: 'event', action: 'actions.event', alertTitle: 'New Event', open: eventTarget },
  album: { ...NEWS, badge: 'album', action: 'actions.album', alertTitle: 'Activity', open: albumTarget },

  pledge: { ...DEED, badge: 'pledge', action: 'actions.pledge', open: pledgeTarget },
  follow: {
    ...DEED,
    badge: 'follow',
    action: 'actions.follow',
    alertTitle: 'New Follower',
    open: followerTarget,
  },
  subscribe: { ...DEED, badge: 'follow', action: 'actions.subscribe', open: subscriberTarget },
  pitch: { ...DEED, badge: 'pitch', action: null, titleKey: 'pitchTitle', open: pitchTarget },

  like: { ...ENGAGEMENT, badge: 'like', action: 'engagement.like', alertTitle: 'New Like' },
  comment: { ...ENGAGEMENT, badge: 'reply', action: 'engagement.comment', alertTitle: 'New Comment' },
  reply: { ...ENGAGEMENT, badge: 'reply', action: 'engagement.reply', alertTitle: 'Activity' },
  mention: { ...ENGAGEMENT, badge: 'reply', action: 'engagement.mention', alertTitle: 'Activity' },

  competition: {
    group: 'competition',
    badge: 'competition',
    action: null,
    titleKey: 'competitionTitle',
    alertTitle: 'Activity',
    open: competitionTarget,
  },
  vote: { ...SERVER, badge: 'competition' },
  chat: { ...SERVER, badge: 'post' },
};

/** The groups of all that it is about. */
export const groupsOf = (notification: AppNotification): Kind['group'][] =>
  kindsOf(notification).map((kind) => KINDS[kind].group);

export const isEngagementNotification = (notification: AppNotification): boolean =>
  groupsOf(notification).includes('engagement');

export function isExclusiveNotification(notification: AppNotification): boolean {
  return ['true', '1'].includes(dataOf(notification, 'isExclusive') ?? '');
}

export const isVoteNotification = (notification: AppNotification): boolean =>
  dataOf(notification, 'voteId') !== undefined || isOf(notification, 'vote');

export const isChatNotification = (notification: AppNotification): boolean =>
  dataOf(notification, 'conversationId') !== undefined || isOf(notification, 'chat');

/** Votes and messages may say it in `data` alone. */
const isOf = (notification: AppNotification, kind: NotificationKind): boolean =>
  kindsOf(notification).includes(kind) || toKind(dataOf(notification, 'type')) === kind;
