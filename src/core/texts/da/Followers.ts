/**
 * Supplies Danish texts for a follower list. "Følg" is the action, while "Følger" describes the
 * state after it.
 */
export const Followers = {
  title: 'Følgere',
  search: { placeholder: 'Søg' },
  actions: { follow: 'Følg', following: 'Følger' },
  loading: 'Henter følgere…',
  error: 'Følgerne kunne ikke indlæses.',
  empty: 'Ingen følgere endnu.',
  accessibility: { back: 'Gå tilbage', follow: 'Følg {username}', following: 'Følger {username}' },
};
