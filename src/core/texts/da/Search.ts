export const Search = {
  placeholder: 'Søg',
};
