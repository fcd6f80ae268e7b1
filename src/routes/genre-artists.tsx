export { GenreArtistsScreen as default } from '#/features/explore/genres/GenreArtistsScreen';
