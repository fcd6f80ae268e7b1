/*
 * Takes a pressed notification to its place. The target from getNotificationTarget decides whether
 * a route is pushed, a song is loaded into the mini player or a person is opened. Opening a person
 * may have to wait for their role, so the counter `presses`, shared by the whole module, and the
 * caller's `isStillInFront` decide afterwards whether the answer may still navigate.
 */
import type { ImperativeRouter } from 'expo-router';
import { POST_TYPE, toLikeContentType } from '#/core/constants/postTypes';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { ROUTES } from '#/core/navigation/routes';
import { reloadWhatIsLookedAt } from '#/core/query/useReloadOnFocus';
import { rememberPerson } from '#/core/session/personLeaves';
import { isArtistRole } from '#/core/session/roles';
import {
  navigateProfileByRole,
  type ProfileSheetUser,
  profileFieldsByRole,
} from '#/features/people/openPerson';
import { findRole } from '#/features/people/roles/findRole';
import { useMiniPlayer } from '#/features/playback/useMiniPlayer';
import { expectNewReactions } from '#/features/reactions/expectNewReactions';
import { isEngagementNotification } from '../kinds';
import { notificationPicture } from '../notificationPicture';
import type { AppNotification } from '../records';
import { getNotificationTarget } from './notificationTarget';
import type { NotifiedPerson } from './targets';

type Router = Pick<ImperativeRouter, 'push'>;

interface Place {
  /** Of a screen with a sheet for fans. */
  openFan?: (fan: ProfileSheetUser) => void;
  /** False once the person has gone on: what had to be looked up first opens nothing then. */
  isStillInFront?: () => boolean;
}

/** Opens what the notification is about, if there is something. */
export function handleNotificationPress(
  notification: AppNotification,
  router: Router,
  { openFan = (fan) => openFanPage(router, fan), isStillInFront = () => true }: Place = {},
): void {
  reloadWhatIsLookedAt();
  const target = getNotificationTarget(notification);
  // Counted whatever the target is, so even a press that leads nowhere calls off a role lookup
  // still under way.
  presses += 1;
  if (target?.kind === 'route') {
    const { postId, postType = POST_TYPE.POST } = target.params;
    const type = toLikeContentType(postType);
    // A target without a postType counts as a post here. The reactions are announced before the
    // push, so the expectation stands when the screen opens.
    if (postId && type && isEngagementNotification(notification)) {
      expectNewReactions({ contentId: postId, type });
    }
    router.push({ pathname: target.pathname, params: target.params });
  } else if (target?.kind === 'song') {
    void useMiniPlayer.getState().loadPlaylist(target.songId, target.profileId);
  } else if (target?.kind === 'person') {
    void openPerson(notification, target.person, router, { openFan, isStillInFront });
  }
}

/**
 * Goes up by one with each press: a lookup begun at 3 that finds 4 on its return is out of date.
 */
let presses = 0;

async function openPerson(
  notification: AppNotification,
  { role: toldRole, profileId, userId, name }: NotifiedPerson,
  router: Router,
  { openFan, isStillInFront }: Required<Place>,
): Promise<void> {
  // Null and undefined differ here. Null calls the opening off, while undefined, as when neither
  // role nor profile id was told, goes on without a lookup.
  const role = toldRole || (profileId && (await findRoleInTime(profileId)));
  if (role === null || !isStillInFront()) return;
  // An artist without a profile id is opened by name, plus the user id where there is one.
  if (isArtistRole(role) && !profileId) {
    router.push({ pathname: ROUTES.ARTIST_PROFILE, params: { name, ...(userId && { userId }) } });
    return;
  }
  // With neither a profile nor a user id, the notification's own id stands in, so the sheet still
  // gets one.
  const person = {
    id: profileId || userId || notification.id,
    profileId,
    ...profileFieldsByRole(role, profileId),
    username: notification.sender?.username || name,
    displayName: name,
    avatar: notificationPicture(notification) ?? SHIPPED_PICTURES.noProfilePicture,
  };
  navigateProfileByRole(router, person, openFan);
}

/** Null when something else was pressed in the meantime. Of somebody unknown, the quick view shows what there is. */
async function findRoleInTime(profileId: string): Promise<string | null> {
  // Both marks are taken before the wait, to be compared with how things stand after it.
  const isStillHere = rememberPerson();
  const press = presses;
  const role = await findRole(profileId);
  return isStillHere() && press === presses ? role : null;
}

function openFanPage(router: Router, { profileId, id, displayName: name, avatar }: ProfileSheetUser): void {
  // A picture from the bundle is a number in React Native and has no address to send, so only an
  // object's `uri` becomes a param.
  const picture = typeof avatar === 'object' ? { avatar: avatar.uri } : {};
  const who = profileId ? { profileId } : { userId: id };
  router.push({ pathname: ROUTES.USER_PROFILE, params: { name, ...who, ...picture } });
}
