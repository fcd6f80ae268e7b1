export const Search = {
  placeholder: 'Search',
} as const;
