export const BrowseByGenre = {
  title: 'Browse by genre',
} as const;
