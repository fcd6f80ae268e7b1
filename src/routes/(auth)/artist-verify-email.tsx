export { ArtistVerifyEmailScreen as default } from '#/features/accounts/artistApplication/ArtistVerifyEmailScreen';
