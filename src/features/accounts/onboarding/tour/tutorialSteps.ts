import { BOTTOM_TABS } from '#/core/constants/tabs';
import { type AccountKind, AUTH_ROLES } from '#/core/session/roles';

const { FEED, EXPLORE, ARTIST_PROFILE_TUTORIAL, CHATS, ACTIVITY, MARKETPLACE, PROFILE } = BOTTOM_TABS;

const FAN_STEPS = ['feed', 'explore', 'artistProfiles', 'chats', 'activity', 'profile'] as const;
const ARTIST_AND_BRAND_STEPS = [
  'feed',
  'explore',
  'artistProfiles',
  'chats',
  'activity',
  'marketplace',
  'profile',
] as const;

const TAB_BY_STEP = {
  feed: FEED,
  explore: EXPLORE,
  artistProfiles: ARTIST_PROFILE_TUTORIAL,
  chats: CHATS,
  activity: ACTIVITY,
  marketplace: MARKETPLACE,
  profile: PROFILE,
};

/** The tabs that the tour shows, in order, each with the texts of its card. */
export function getFeedTutorialSteps(kind: AccountKind) {
  return kind === AUTH_ROLES.FAN
    ? FAN_STEPS.map((id) => ({ tab: TAB_BY_STEP[id], texts: `Feed.tutorial.steps.${id}` as const }))
    : ARTIST_AND_BRAND_STEPS.map((id) => ({
        tab: TAB_BY_STEP[id],
        texts: `Feed.tutorial.steps.${kind}.${id}` as const,
      }));
}

export type FeedTutorialStep = ReturnType<typeof getFeedTutorialSteps>[number];
