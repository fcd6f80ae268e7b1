export { GenreSelectionScreen as default } from '#/features/accounts/genres/GenreSelectionScreen';
