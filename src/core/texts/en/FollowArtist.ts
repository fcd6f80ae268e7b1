/**
 * Wording for a screen that suggests artists to follow, with a title and subtitle of their own for
 * brands. The brand group has no actions or messages, so those come from the shared groups. Names
 * in braces must match the parameters that translate gets: {displayName} for the avatar,
 * {username} for the buttons. The avatar label begins with its placeholder, so an Arabic or Hebrew
 * name there gets a left-to-right mark in front.
 */
export const FollowArtist = {
  title: 'Follow artists you love',
  subtitle:
    'Start building your feed by following artists that match your taste. You can always follow more later.',
  brand: {
    title: 'Discover the community',
    subtitle:
      'Follow a few artists to start building your feed, find inspiration, and connect with other creators.',
  },
  actions: { follow: 'Follow', following: 'Following', continue: 'Continue', maybeLater: 'Maybe later' },
  accessibility: {
    avatar: '{displayName} artist avatar',
    follow: 'Follow {username}',
    following: 'Following {username}',
    primaryAction: 'Continue to home',
    secondaryAction: 'Skip following artists',
    verified: 'Verified artist',
  },
  messages: { loadError: 'Unable to load artists. Please try again.' },
} as const;
