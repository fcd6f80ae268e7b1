export { ArtistVerificationLinksScreen as default } from '#/features/accounts/artistApplication/ArtistVerificationLinksScreen';
