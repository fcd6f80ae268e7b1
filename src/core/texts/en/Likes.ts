export const Likes = {
  title: 'Likes',
  search: { placeholder: 'Search' },
  actions: { follow: 'Follow', following: 'Following' },
  accessibility: { follow: 'Follow {username}', following: 'Following {username}' },
} as const;
