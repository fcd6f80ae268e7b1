/**
 * Supplies Danish texts for a genre list and the artists within a genre, with separate loading,
 * empty and error wording for each. The {genre} in artistsEmpty must keep its English spelling, or
 * the placeholder comparison fails.
 */
export const BrowseByGenre = {
  title: 'Udforsk genrer',
  loading: 'Henter genrer…',
  empty: 'Ingen genrer tilgængelige.',
  error: 'Genrerne kunne ikke indlæses.',
  artistsTitle: 'Kunstnere',
  artistsLoading: 'Henter kunstnere…',
  artistsEmpty: 'Ingen kunstnere inden for {genre} endnu.',
  artistsError: 'Kunstnere kunne ikke indlæses.',
  missingGenre: 'Vælg en genre for at se kunstnere.',
  genreNotFound: 'Genre ikke fundet.',
};
