/**
 * Wording for a list of who liked something. Two texts cover failure: "unavailable" speaks of this
 * content and offers no retry, "error" asks to try again.
 */
export const Likes = {
  title: 'Likes',
  unavailable: 'Unable to load likes for this content.',
  empty: 'No likes yet.',
  error: 'Failed to load likes. Please try again.',
  search: { placeholder: 'Search' },
  actions: { follow: 'Follow', following: 'Following' },
  accessibility: { follow: 'Follow {username}', following: 'Following {username}' },
} as const;
