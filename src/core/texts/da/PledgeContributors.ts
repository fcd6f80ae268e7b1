/**
 * Supplies Danish texts for a contributor list. No contributors at all and no search matches have
 * different wording.
 */
export const PledgeContributors = {
  title: 'Bidragydere',
  search: {
    placeholder: 'Søg',
  },
  empty: 'Ingen bidragydere endnu.',
  noResults: 'Ingen bidragydere matcher din søgning.',
  loadError: 'Bidragyderne kunne ikke indlæses.',
  invalid: 'Bidragyderne til dette pledge kunne ikke indlæses.',
};
