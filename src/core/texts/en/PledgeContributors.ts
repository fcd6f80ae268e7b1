/**
 * Wording for a searchable list of contributors. "empty" means that nobody has contributed,
 * "noResults" that the search matches none of them.
 */
export const PledgeContributors = {
  title: 'Contributors',
  search: {
    placeholder: 'Search',
  },
  empty: 'No contributors yet.',
  noResults: 'No contributors match your search.',
  loadError: 'Unable to load contributors.',
  invalid: 'Unable to load contributors for this pledge.',
} as const;
