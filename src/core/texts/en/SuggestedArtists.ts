export const SuggestedArtists = {
  title: 'Suggested artist',
} as const;
