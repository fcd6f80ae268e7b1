export const BrowseByGenre = {
  title: 'Find efter genre',
};
