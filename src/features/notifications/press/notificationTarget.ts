import { POST_TYPE } from '#/core/constants/postTypes';
import { ROUTES, type RoutePath } from '#/core/navigation/routes';
import {
  contentTypeOf,
  dataOf,
  isChatNotification,
  isEngagementNotification,
  isExclusiveNotification,
  isVoteNotification,
} from '../kinds';
import type { AppNotification } from '../records';

/** Where a notification leads. */
type NotificationTarget =
  | { kind: 'route'; pathname: RoutePath; params: Record<string, string> }
  | { kind: 'song'; songId: string; profileId: string }
  | { kind: 'person'; person: NotifiedPerson };

export interface NotifiedPerson {
  /** Where it's missing, their profile knows it. */
  role?: string;
  profileId?: string;
  userId?: string;
  name: string;
}

/** Null: there is nothing to open, as with a notice. */
export function getNotificationTarget(notification: AppNotification): NotificationTarget | null {
  if (isVoteNotification(notification)) return voteTarget(notification);
  return (
    chatTarget(notification) ??
    engagementTarget(notification) ??
    (isExclusiveNotification(notification)
      ? personTarget(notification, 'artist')
      : contentTarget(notification))
  );
}

function chatTarget(notification: AppNotification): NotificationTarget | null {
  if (!isChatNotification(notification)) return null;
  const data = reader(notification);
  return withId(data('conversationId') || notification.contentId || data('id'), (id) =>
    route(ROUTES.DIRECT_MESSAGE, {
      id,
      name: data('name') || notification.title || '',
      avatar: data('avatar') || '',
    }),
  );
}

/** Votes have no screen of their own. */
function voteTarget(notification: AppNotification): NotificationTarget | null {
  const isOnCompetition = contentTypeOf(notification) === 'competition';
  const id = dataOf(notification, 'competitionId') || (isOnCompetition ? notification.contentId : undefined);
  return competitionTarget(notification, id);
}

/** A like, a comment, an answer or a mention leads to what it stands at. */
function engagementTarget(notification: AppNotification): NotificationTarget | null {
  if (!isEngagementNotification(notification)) return null;
  const data = reader(notification);
  const kind = data('contentKind')?.toLowerCase() || POST_TYPE.POST;
  if (kind === 'entry') return competitionTarget(notification, data('competitionId'));

  return withId(data('contentId') || data('postId') || notification.contentId, (postId) => {
    const alone = { postId, single: 'true', profileId: data('contentProfileId') };
    switch (kind) {
      case POST_TYPE.POST:
        return route(ROUTES.ARTIST_POSTS, alone);
      case 'music':
        return route(ROUTES.ARTIST_POSTS, { ...alone, postType: POST_TYPE.SONG });
      case POST_TYPE.VIDEO:
      case POST_TYPE.SONG:
      case POST_TYPE.EVENT:
      case POST_TYPE.ALBUM:
        return route(ROUTES.ARTIST_POSTS, { ...alone, postType: kind });
      case POST_TYPE.COMPETITION:
        return competitionTarget(notification, data('competitionId') || postId);
      default:
        return null;
    }
  });
}

function contentTarget(notification: AppNotification): NotificationTarget | null {
  const { contentId, senderUserId: userId } = notification;
  const data = reader(notification);
  const name = nameOf(notification);
  const idIn = (key: string) => data(key) || contentId || data('contentId');

  switch (contentTypeOf(notification)) {
    case 'post':
      return postTarget(notification, idIn('postId'));
    case 'comment':
    case 'reply':
    case 'mention':
    case 'like':
      return postTarget(notification, data('postId') || data('contentId') || contentId);
    case 'video':
      return withId(idIn('videoId'), (id) => route(ROUTES.VIDEO_PLAYER, { id }));
    case 'music':
    case 'song':
      return songTarget(data('songId') || data('musicId') || contentId, data('artistId'));
    case 'event':
      return withId(idIn('eventId'), (id) => route(ROUTES.EVENT_DETAIL, { id, title: data('eventTitle') }));
    case 'album':
      return withId(idIn('albumId'), (id) =>
        route(ROUTES.ALBUM_DETAIL, { id, title: data('albumTitle') || '', artist: name, userId }),
      );
    case 'competition':
      return competitionTarget(notification, idIn('competitionId'));
    case 'pledge':
      return withId(data('pledgeId') || data('contentId') || contentId, (id) =>
        route(ROUTES.PLEDGE_DETAIL, { id }),
      );
    case 'pitch':
      return pitchTarget(notification);
    case 'follow':
      return personTarget(notification, data('actorRole'), contentId);
    case 'subscribe':
    case 'subscription': {
      const profileId = data('artistId') || data('profileId');
      return profileId
        ? route(ROUTES.ARTIST_SUBSCRIBERS, { profileId, name })
        : route(ROUTES.SUBSCRIPTIONS, {});
    }
    default:
      return otherTarget(notification);
  }
}

function postTarget(notification: AppNotification, id: string | undefined): NotificationTarget | null {
  const profileId = dataOf(notification, 'artistId');
  const { senderUserId: userId } = notification;
  const name = nameOf(notification);
  return withId(id, (postId) =>
    route(ROUTES.ARTIST_POSTS, { postId, single: 'true', profileId, userId, name }),
  );
}

/** A song is played among its artist's. */
function songTarget(songId?: string, profileId?: string): NotificationTarget | null {
  return songId && profileId ? { kind: 'song', songId, profileId } : null;
}

function competitionTarget(notification: AppNotification, id: string | undefined): NotificationTarget | null {
  const data = reader(notification);
  return withId(id, (competitionId) =>
    route(ROUTES.COMPETITION_DETAIL, {
      competitionId,
      competitionTitle: data('competitionTitle'),
      artistName: data('artistName'),
    }),
  );
}

/** An artist hears from a brand about its pitch, a brand from an artist about their application. */
function pitchTarget(notification: AppNotification): NotificationTarget | null {
  const data = reader(notification);
  const pitchId = data('pitchId') || notification.contentId;
  const applicationId = data('applicationId');
  const isFromBrand = ['shortlisted', 'invited', 'rejected'].includes(data('pitchAction') ?? '');
  if (isFromBrand && pitchId) return route(ROUTES.PITCH_DETAILS, { pitchId, applicationId });
  return withId(applicationId, (id) => route(ROUTES.APPLICATION_DETAILS, { applicationId: id }));
}

function personTarget(
  notification: AppNotification,
  role: string | undefined,
  otherId?: string,
): NotificationTarget {
  const data = reader(notification);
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

/** Of a kind that this version doesn't know, as far as it says what it is about. */
function otherTarget(notification: AppNotification): NotificationTarget | null {
  const data = reader(notification);
  if (data('artistId')) return personTarget(notification, 'artist');
  if (data('userId')) return personTarget(notification, 'fan');
  return withId(notification.contentId, (postId) => route(ROUTES.ARTIST_POSTS, { postId }));
}

const reader = (notification: AppNotification) => (key: string) => dataOf(notification, key);

const nameOf = (notification: AppNotification) =>
  dataOf(notification, 'artistName') || notification.title || '';

function withId(
  id: string | undefined,
  target: (id: string) => NotificationTarget | null,
): NotificationTarget | null {
  return id ? target(id) : null;
}

/** What isn't known isn't sent. */
function route(pathname: RoutePath, params: Record<string, string | undefined>): NotificationTarget {
  const known = Object.entries(params).filter((entry): entry is [string, string] => entry[1] !== undefined);
  return { kind: 'route', pathname, params: Object.fromEntries(known) };
}
