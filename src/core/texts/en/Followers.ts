/**
 * Wording for a searchable list of followers, with its loading, error and empty states. The button
 * labels for screen readers need a username parameter; without one, "{username}" is shown as
 * written.
 */
export const Followers = {
  title: 'Followers',
  search: { placeholder: 'Search' },
  actions: { follow: 'Follow', following: 'Following' },
  loading: 'Loading followers…',
  error: 'Unable to load followers.',
  empty: 'No followers yet.',
  accessibility: { back: 'Go back', follow: 'Follow {username}', following: 'Following {username}' },
} as const;
