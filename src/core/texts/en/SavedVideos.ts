/**
 * Wording for saved videos, with a "coming soon" text beside the usual states.
 */
export const SavedVideos = {
  title: 'Saved videos',
  empty: 'No saved videos yet',
  error: 'Unable to load saved videos.',
  comingSoon: 'Coming soon',
  accessibility: { back: 'Go back', play: 'Play {title}' },
} as const;
