export const Likes = {
  title: 'Likes',
  search: { placeholder: 'Søg' },
  actions: { follow: 'Følg', following: 'Følger' },
  accessibility: { follow: 'Følg {username}', following: 'Følger {username}' },
};
