/**
 * Supplies English texts for browsing genres and their artists. {genre} sets the placeholder name
 * that the Danish artistsEmpty must repeat; missingGenre covers no selection, genreNotFound an
 * unknown one.
 */
export const BrowseByGenre = {
  title: 'Browse by genre',
  loading: 'Loading genres…',
  empty: 'No genres available.',
  error: 'Unable to load genres.',
  artistsTitle: 'Artists',
  artistsLoading: 'Loading artists…',
  artistsEmpty: 'No artists in {genre} yet.',
  artistsError: 'Unable to load artists.',
  missingGenre: 'Select a genre to see artists.',
  genreNotFound: 'Genre not found.',
} as const;
