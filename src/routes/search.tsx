export { SearchScreen as default } from '#/features/explore/search/SearchScreen';
