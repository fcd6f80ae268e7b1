/**
 * Danish texts of a searchable subscriber list, with separate wording for no subscribers and no
 * matches.
 */
export const ArtistSubscribers = {
  title: 'Abonnenter',
  search: { placeholder: 'Søg' },
  empty: 'Ingen abonnenter endnu.',
  noResults: 'Ingen abonnenter matcher din søgning.',
  loadError: 'Abonnenterne kunne ikke indlæses.',
  invalid: 'Abonnenterne kunne ikke indlæses.',
};
