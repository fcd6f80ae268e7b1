/*
 * Decides where a notification leads, from the most telling sign to the least. Votes come first,
 * then messages and reactions, then exclusive news, and only after these the opener that KINDS has
 * for the contentType. The helpers here pick the ids and leave the building of targets to
 * `targets`.
 */
import { POST_TYPE } from '#/core/constants/postTypes';
import { ROUTES } from '#/core/navigation/routes';
import {
  isChatNotification,
  isEngagementNotification,
  isExclusiveNotification,
  isVoteNotification,
  KINDS,
} from '../kinds';
import { type AppNotification, dataOf } from '../records';
import {
  competitionWith,
  type NotificationTarget,
  otherTarget,
  personTarget,
  reader,
  route,
  withId,
} from './targets';

/** Null: there is nothing to open, as with a notice. */
export function getNotificationTarget(notification: AppNotification): NotificationTarget | null {
  // A vote ends here even without a target. Going on, one with contentId 'v' would reach
  // otherTarget and open 'v' as a post.
  if (isVoteNotification(notification)) return voteTarget(notification);
  const target = chatTarget(notification) ?? engagementTarget(notification);
  if (target) return target;
  // Comes after the reactions, so a like on an exclusive post opens the post and other exclusive
  // news opens the artist.
  if (isExclusiveNotification(notification)) return personTarget(notification, 'artist');
  const { contentType } = notification;
  return contentType ? KINDS[contentType].open(notification) : otherTarget(notification);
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
  const isOnCompetition = notification.contentType === 'competition';
  // The contentId names a competition only where the contentType says so; otherwise it may be the
  // vote's own.
  const id = dataOf(notification, 'competitionId') || (isOnCompetition ? notification.contentId : undefined);
  return competitionWith(id, notification);
}

/** A like, a comment, an answer or a mention leads to what it stands at. */
function engagementTarget(notification: AppNotification): NotificationTarget | null {
  if (!isEngagementNotification(notification)) return null;
  const data = reader(notification);
  const kind = data('contentKind')?.toLowerCase() || POST_TYPE.POST;
  // Without a competitionId this is null, and the caller falls back to reactionTarget, which can
  // still open the post.
  if (kind === 'entry') return competitionWith(data('competitionId'), notification);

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
      // Here the id found above is the competition's own, unless `data` names one outright.
      case POST_TYPE.COMPETITION:
        return competitionWith(data('competitionId') || postId, notification);
      default:
        return null;
    }
  });
}
