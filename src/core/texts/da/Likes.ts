/**
 * Supplies Danish texts for a list of likes, keeping apart likes that cannot be shown, an empty
 * list and a failed load.
 */
export const Likes = {
  title: 'Likes',
  unavailable: 'Der kan ikke vises likes for dette.',
  empty: 'Ingen likes endnu.',
  error: 'Likes kunne ikke indlæses. Prøv igen.',
  search: { placeholder: 'Søg' },
  actions: { follow: 'Følg', following: 'Følger' },
  accessibility: { follow: 'Følg {username}', following: 'Følger {username}' },
};
