export const BOTTOM_TABS = {
  FEED: 'feed',
  EXPLORE: 'explore',
  CHATS: 'chats',
  ACTIVITY: 'activity',
  MARKETPLACE: 'marketplace',
  PROFILE: 'profile',
  /** Only the feed tour shows it. */
  ARTIST_PROFILE_TUTORIAL: 'artist-profile-tutorial',
} as const;

export type BottomTab = (typeof BOTTOM_TABS)[keyof typeof BOTTOM_TABS];
