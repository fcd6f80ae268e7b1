/*
 * Builds the targets that KINDS and getNotificationTarget choose between. Most builders look for
 * an id in several places, in order of preference, and pass it to withId, which gives null where
 * none is found; `route` then drops the params that are undefined. Nothing here navigates: a
 * target is plain data that handleNotificationPress acts on.
 */
import { ROUTES, type RoutePath } from '#/core/navigation/routes';
import { type AppNotification, dataOf } from '../records';

/** Where a notification leads. */
export type NotificationTarget =
  | { kind: 'route'; pathname: RoutePath; params: Record<string, string> }
  | { kind: 'song'; songId: string; profileId: string }
  | { kind: 'person'; person: NotifiedPerson };

export interface NotifiedPerson {
  /** Where it's missing, their profile knows it. */
  role?: string;
  /**
   * Preferred to `userId` when the person is opened; both can be missing.
   */
  profileId?: string;
  userId?: string;
  name: string;
}

/** Null: there is nothing to open, as with a notice. */
type Target = NotificationTarget | null;

export function postTarget(notification: AppNotification): Target {
  const { contentId } = notification;
  const data = reader(notification);
  // An empty string counts as missing at each step, so the next place is tried.
  return singlePost(notification, data('postId') || contentId || data('contentId'));
}

/** A like, a comment, an answer or a mention that doesn't say at what it stands. */
export function reactionTarget(notification: AppNotification): Target {
  const data = reader(notification);
  // `postId` comes first because `contentId` may belong to a comment: with postId 'p' and
  // contentId 'c' the post 'p' opens.
  return singlePost(notification, data('postId') || data('contentId') || notification.contentId);
}

/**
 * Shared by posts and reactions, which differ only in where they look for the id.
 */
function singlePost(notification: AppNotification, id: string | undefined): Target {
  const profileId = dataOf(notification, 'artistId');
  const { senderUserId: userId } = notification;
  const name = nameOf(notification);
  return withId(id, (postId) =>
    route(ROUTES.ARTIST_POSTS, { postId, single: 'true', profileId, userId, name }),
  );
}

export function videoTarget(notification: AppNotification): Target {
  return withId(idIn(notification, 'videoId'), (id) => route(ROUTES.VIDEO_PLAYER, { id }));
}

/** A song is played among its artist's. */
export function songTarget(notification: AppNotification): Target {
  const data = reader(notification);
  const songId = data('songId') || data('musicId') || notification.contentId;
  const profileId = data('artistId');
  // Both ids are needed, since the player loads the artist's list and starts from the song; a song
  // without an artistId leads nowhere.
  return songId && profileId ? { kind: 'song', songId, profileId } : null;
}

export function eventTarget(notification: AppNotification): Target {
  const title = dataOf(notification, 'eventTitle');
  return withId(idIn(notification, 'eventId'), (id) => route(ROUTES.EVENT_DETAIL, { id, title }));
}

export function albumTarget(notification: AppNotification): Target {
  const title = dataOf(notification, 'albumTitle') || '';
  const { senderUserId: userId } = notification;
  return withId(idIn(notification, 'albumId'), (id) =>
    route(ROUTES.ALBUM_DETAIL, { id, title, artist: nameOf(notification), userId }),
  );
}

export const competitionTarget = (notification: AppNotification): Target =>
  competitionWith(idIn(notification, 'competitionId'), notification);

/**
 * The id comes from the caller, because votes and reactions look for it in other places than idIn
 * does.
 */
export function competitionWith(id: string | undefined, notification: AppNotification): Target {
  const data = reader(notification);
  return withId(id, (competitionId) =>
    route(ROUTES.COMPETITION_DETAIL, {
      competitionId,
      competitionTitle: data('competitionTitle'),
      artistName: data('artistName'),
    }),
  );
}

export function pledgeTarget(notification: AppNotification): Target {
  const data = reader(notification);
  return withId(data('pledgeId') || data('contentId') || notification.contentId, (id) =>
    route(ROUTES.PLEDGE_DETAIL, { id }),
  );
}

/** An artist hears from a brand about its pitch, a brand from an artist about their application. */
export function pitchTarget(notification: AppNotification): Target {
  const data = reader(notification);
  const pitchId = data('pitchId') || notification.contentId;
  const applicationId = data('applicationId');
  // These three actions are a brand's. Any other, or none, leads to the application.
  const isFromBrand = ['shortlisted', 'invited', 'rejected'].includes(data('pitchAction') ?? '');
  // Without a pitchId even an invitation goes on to the application, if it names one. A missing
  // applicationId is simply left out of this route.
  if (isFromBrand && pitchId) return route(ROUTES.PITCH_DETAILS, { pitchId, applicationId });
  return withId(applicationId, (id) => route(ROUTES.APPLICATION_DETAILS, { applicationId: id }));
}

/**
 * The contentId is the last resort for the follower's profile id.
 */
export const followerTarget = (notification: AppNotification): Target =>
  personTarget(notification, dataOf(notification, 'actorRole'), notification.contentId);

export function subscriberTarget(notification: AppNotification): Target {
  const data = reader(notification);
  const profileId = data('artistId') || data('profileId');
  // Never null: with nobody's profile id it opens the general list.
  return profileId
    ? route(ROUTES.ARTIST_SUBSCRIBERS, { profileId, name: nameOf(notification) })
    : route(ROUTES.SUBSCRIPTIONS, {});
}

/**
 * Gives a target even when no id is found, so a caller that wants null in that case has to check
 * first, as otherTarget does.
 */
export function personTarget(
  notification: AppNotification,
  role: string | undefined,
  otherId?: string,
): NotificationTarget {
  const data = reader(notification);
  // `role` may be undefined; openPerson then looks it up by the profile id.
  return {
    kind: 'person',
    person: {
      role,
      profileId: data('artistId') || data('profileId') || otherId,
      userId: notification.senderUserId || data('userId'),
      name: nameOf(notification),
    },
  };
}

/** Of what has no screen of its own, or isn't known to this version, as far as it says what it is about. */
export function otherTarget(notification: AppNotification): Target {
  const data = reader(notification);
  // An artistId wins over a userId, and either over the contentId, which is opened as a post
  // without `single`.
  if (data('artistId')) return personTarget(notification, 'artist');
  if (data('userId')) return personTarget(notification, 'fan');
  return withId(notification.contentId, (postId) => route(ROUTES.ARTIST_POSTS, { postId }));
}

/**
 * Binds the notification, so that a chain of fallbacks need only name its keys.
 */
export const reader = (notification: AppNotification) => (key: string) => dataOf(notification, key);

/**
 * The kind's own key comes first: for 'eventId' that is data.eventId, then the notification's
 * contentId, then the one in `data`.
 */
function idIn(notification: AppNotification, key: string): string | undefined {
  const data = reader(notification);
  return data(key) || notification.contentId || data('contentId');
}

const nameOf = (notification: AppNotification) =>
  dataOf(notification, 'artistName') || notification.title || '';

/**
 * '' counts as no id, so a target isn't built around an empty one.
 */
export function withId(id: string | undefined, target: (id: string) => Target): Target {
  return id ? target(id) : null;
}

/** What isn't known isn't sent. */
export function route(pathname: RoutePath, params: Record<string, string | undefined>): NotificationTarget {
  // Only undefined is dropped. { id: 'a', title: '', userId: undefined } keeps `id` and the empty
  // `title`.
  const known = Object.entries(params).filter((entry): entry is [string, string] => entry[1] !== undefined);
  return { kind: 'route', pathname, params: Object.fromEntries(known) };
}
