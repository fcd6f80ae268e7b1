/**
 * Supplies Danish texts for a subscription list. Actions come with their resulting states, such as
 * "Abonnér" and "Abonnerer", and {username} tells the manage buttons apart.
 */
export const Subscriptions = {
  title: 'Abonnementer',
  search: { placeholder: 'Søg' },
  actions: {
    manage: 'Administrer',
    subscribe: 'Abonnér',
    subscribed: 'Abonnerer',
    follow: 'Følg',
    following: 'Følger',
  },
  accessibility: { back: 'Gå tilbage', manage: 'Administrer abonnement på {username}' },
  empty: 'Du har ingen aktive abonnementer endnu.',
  error: 'Abonnementerne kunne ikke indlæses.',
};
