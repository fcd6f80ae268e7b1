/**
 * Supplies Danish texts for a list of followed artists. The empty text addresses the reader as
 * "du", so another person's empty list needs emptyOtherUser instead.
 */
export const Following = {
  title: 'Følger',
  search: { placeholder: 'Søg' },
  actions: { follow: 'Følg', following: 'Følger' },
  loading: 'Henter kunstnere…',
  error: 'Kunstnerne kunne ikke indlæses.',
  empty: 'Du følger ikke nogen kunstnere endnu.',
  emptyOtherUser: 'Personen følger ikke nogen kunstnere endnu.',
  accessibility: { back: 'Gå tilbage', follow: 'Følg {username}', following: 'Følger {username}' },
};
