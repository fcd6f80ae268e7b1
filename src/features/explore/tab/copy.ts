/** The tab speaks English in every language. */
export const EXPLORE_COPY = {
  title: 'Explore',
  searchPlaceholder: 'Artists, songs, albums...',
  searchLabel: 'Search music',
  seeAll: 'See all',
  follow: 'Follow',
  following: 'Following',
  exclusiveLabel: 'Exclusive track',
  saveLabel: 'Save track',
  playLabel: 'Play track',
  pauseLabel: 'Pause track',
  lockedLabel: 'Track is locked',
  lockedCompetitionLabel: 'Competition is locked',
  loadError: "This page couldn't be loaded.",
  tryAgain: 'Try again',
} as const;

/** In the order of the page. */
export const EXPLORE_SECTIONS = {
  trendingTracks: 'Trending tracks',
  trendingArtists: 'Trending artists',
  recentReleases: 'Recent releases',
  topPledges: 'Top pledges',
  nearbyEvents: 'Events near you',
  recommendedVideos: 'Recommended videos',
  currentCompetitions: 'Current competitions',
  browseByGenre: 'Browse by genre',
} as const;

export type ExploreSection = keyof typeof EXPLORE_SECTIONS;
