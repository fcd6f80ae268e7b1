export { BrowseByGenreScreen as default } from '#/features/explore/genres/BrowseByGenreScreen';
