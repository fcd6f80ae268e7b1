/**
 * Wording for a list of followed artists. An empty list has two texts: one speaks to the user
 * about their own list, the other is for looking at somebody else's.
 */
export const Following = {
  title: 'Following',
  search: { placeholder: 'Search' },
  actions: { follow: 'Follow', following: 'Following' },
  loading: 'Loading artists…',
  error: 'Unable to load following artists.',
  empty: 'You are not following any artists yet.',
  emptyOtherUser: 'This user is not following any artists yet.',
  accessibility: { back: 'Go back', follow: 'Follow {username}', following: 'Following {username}' },
} as const;
